import { html, type raw } from 'hono/html';
import { htmlPage } from './page';
import { talkvaneShapes } from '../../packages/components/icons/talkvane-shapes';

type Invitation = {
  language: string;
  heading: string;
  text?: string | ReturnType<typeof raw>;
  link: string;
  href: string;
  image?: string;
};

/** A page with a text and a single link. */
export const invitationPage = ({ language, heading, text, link, href, image }: Invitation) =>
  htmlPage(
    'Talkvane',
    html`<style>
        body {
          margin: 0;
          min-height: 100vh;
          display: grid;
          place-content: center;
          justify-items: center;
          padding: 15px;
          box-sizing: border-box;
          font:
            16px/1.5 Figtree,
            system-ui,
            sans-serif;
          color: #1b2340;
          background: linear-gradient(#0080ff, #0060cc) top / 100% 50vh no-repeat #fff;
        }
        svg {
          width: 56px;
          margin-bottom: 20px;
        }
        main {
          width: 100%;
          max-width: 440px;
          padding: 40px 30px;
          box-sizing: border-box;
          display: grid;
          justify-items: center;
          gap: 15px;
          text-align: center;
          border-radius: 20px;
          overflow: hidden;
          background: #fff;
          box-shadow: 0 12px 32px rgb(16 23 53 / 18%);
        }
        img {
          width: calc(100% + 60px);
          margin: -40px -30px 10px;
          aspect-ratio: 16 / 11;
          max-height: 36vh;
          object-fit: cover;
          object-position: top;
        }
        h1,
        p {
          margin: 0;
          text-wrap: balance;
        }
        h1 {
          font:
            bold 24px/30px Gabarito,
            system-ui,
            sans-serif;
        }
        a {
          min-height: 22px;
          padding: 11px 24px;
          border-radius: 100px;
          background: #0068e0;
          color: #fff;
          font-weight: 600;
          text-decoration: none;
        }
      </style>
      <svg viewBox="0 0 64 64" aria-hidden="true">
        <path fill="#fff" d="${talkvaneShapes.bubble}" />
      </svg>
      <main>
        ${image && html`<img src="${image}" alt="" />`}
        <h1>${heading}</h1>
        ${text && html`<p>${text}</p>`}
        <a href="${href}">${link}</a>
      </main>`,
    language,
  );
