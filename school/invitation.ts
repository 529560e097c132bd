import { html } from 'hono/html';

type Invitation = { language: string; heading: string; line?: string; link: string; href: string };

/** A page with one thing to do. */
export const invitationPage = ({ language, heading, line, link, href }: Invitation) =>
  html`<!doctype html>
    <html lang="${language}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Talkvane</title>
      <style>
        body {
          margin: 0;
          min-height: 100vh;
          display: grid;
          place-content: center;
          justify-items: center;
          gap: 16px;
          padding: 24px;
          box-sizing: border-box;
          text-align: center;
          font:
            18px/1.5 system-ui,
            sans-serif;
          background: #edf6ff;
        }
        h1,
        p {
          margin: 0;
        }
        h1 {
          font-size: 28px;
          line-height: 1.3;
        }
        a {
          padding: 12px 28px;
          border-radius: 30px;
          background: #0068e0;
          color: #fff;
          text-decoration: none;
        }
      </style>
      <h1>${heading}</h1>
      ${line && html`<p>${line}</p>`}
      <a href="${href}">${link}</a>
    </html>`;
