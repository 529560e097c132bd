import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import { htmlPage, pageStyle } from './page';
import type { Choice } from './choice-practice';

type Page = {
  language: string;
  title: string;
  children: HtmlEscapedString | Promise<HtmlEscapedString>;
};

/** A browser keeps a page's address from the app around it, so the page tells it. */
const tellAddress = raw(`<script>parent.postMessage({ address: location.href }, '*')</script>`);

export const examFrame = ({ language, title, children }: Page) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} fieldset {
          border: 2px solid #e3e9f4;
          border-radius: 20px;
          padding: 15px 20px;
          margin: 0 0 15px;
          min-width: 0;
        }
        legend {
          float: left;
          width: 100%;
          padding: 0;
          margin-bottom: 10px;
          font-size: 18px;
          line-height: 26px;
          font-weight: 600;
        }
        label {
          clear: both;
          display: flex;
          align-items: center;
          gap: 10px;
          min-height: 44px;
          margin: 0 -10px;
          padding: 0 10px;
          border-radius: 10px;
          cursor: pointer;
        }
        @media (hover: hover) {
          label:hover {
            background: #f5f9ff;
          }
        }
        label:has(:checked) {
          background: #eef5ff;
          font-weight: 600;
        }
        .progress {
          position: sticky;
          top: 0;
          height: 6px;
          margin-bottom: 20px;
          border-radius: 3px;
          background: #ddeefe;
          overflow: hidden;
        }
        .progress div {
          width: 0;
          height: 100%;
          border-radius: 3px;
          background: #0068e0;
        }
        @media (prefers-reduced-motion: no-preference) {
          .progress div {
            transition: width 200ms;
          }
        }
        input {
          width: 20px;
          height: 20px;
          margin: 0;
          accent-color: #0068e0;
        }
        fieldset.missing {
          border-color: #b00020;
        }
        .actions {
          display: flex;
          flex-direction: column;
          gap: 10px;
          margin-top: 20px;
        }
        .actions a,
        .actions button {
          box-sizing: border-box;
          min-height: 44px;
          margin: 0;
          padding: 10px 20px;
          border-radius: 100px;
          background: #0068e0;
          color: #fff;
          font-weight: 600;
          text-align: center;
          text-decoration: none;
        }
        .result .actions {
          max-width: 380px;
          margin: 20px auto 0;
        }
        .actions a + a {
          background: #e5f1ff;
          color: #0055cb;
        }
        .result {
          text-align: center;
          padding-top: 30px;
        }
        .medal {
          width: 180px;
          margin-bottom: 20px;
        }
        .medal text {
          font-family: Gabarito, system-ui, sans-serif;
          font-weight: 700;
          fill: #fff;
          text-anchor: middle;
        }
        @media (prefers-reduced-motion: no-preference) {
          .medal {
            animation: win 350ms cubic-bezier(0.34, 1.56, 0.64, 1);
          }
          @keyframes win {
            from {
              transform: scale(0.6);
            }
          }
        }
        [role='alert'] {
          color: #b00020;
        }
      </style>
      <main>${children}</main>
      ${tellAddress}`,
    language,
  );

/** Answers stay on the page until the school has them. */
const script = raw(`
const form = document.querySelector('form');
const button = form.querySelector('.actions button');
const say = (text) => (form.querySelector('[role=alert]').textContent = text);
form.onchange = ({ target }) => {
  target.closest('fieldset').classList.remove('missing');
  if (!form.querySelector('.missing')) say('');
  const answered = form.querySelectorAll(':checked').length / form.querySelectorAll('fieldset').length;
  form.querySelector('.progress div').style.width = 100 * answered + '%';
};
form.onsubmit = async (event) => {
  event.preventDefault();
  say('');
  const open = [...form.querySelectorAll('fieldset')].filter((one) => !one.querySelector(':checked'));
  open.forEach((one) => one.classList.add('missing'));
  if (open.length) {
    say(form.dataset.incomplete);
    open[0].scrollIntoView({ block: 'center' });
    open[0].querySelector('input').focus({ preventScroll: true });
    return;
  }
  button.disabled = true;
  try {
    const answer = await fetch(location.href, { method: 'POST', body: new FormData(form) });
    if (!answer.ok) throw new Error();
    document.querySelector('main').innerHTML = await answer.text();
    scrollTo(0, 0);
    document.querySelector('h1').focus();
  } catch {
    say(form.dataset.failed);
    button.disabled = false;
  }
};
`);

type Questions = {
  heading: string;
  introduction: string;
  questions: Choice[];
  texts: { submit: string; incomplete: string; failed: string };
};

export const examForm = ({ heading, introduction, questions, texts }: Questions) =>
  html`<h1>${heading}</h1>
    <p>${introduction}</p>
    <form novalidate data-incomplete="${texts.incomplete}" data-failed="${texts.failed}">
      <div class="progress" aria-hidden="true"><div></div></div>
      ${questions.map(
        ([sentence, ...words], index) =>
          html`<fieldset lang="en">
            <legend>${index + 1}. ${sentence.replace('___', '_____')}</legend>
            ${words
              .sort((a, b) => a.localeCompare(b))
              .map(
                (word) =>
                  html`<label
                    ><input type="radio" name="${index}" value="${word}" />${word}</label
                  >`,
              )}
          </fieldset>`,
      )}
      <p role="alert"></p>
      <div class="actions"><button>${texts.submit}</button></div>
    </form>
    <script>
      ${script};
    </script>`;

type Result = {
  /** What stands on the medal: a level or a score. */
  medal: string;
  /** The medal of a test that must be taken again is grey. */
  isWon?: boolean;
  heading: string;
  text: string;
  ways: { text: string; href: string }[];
};

/** The scallops of a medal's rim, around its middle. */
const rim = Array.from({ length: 20 }, (_, index) => {
  const angle = (index * Math.PI) / 10;
  return html`<circle cx="${51 * Math.cos(angle)}" cy="${51 * Math.sin(angle)}" r="9" />`;
});

const medalWith = (text: string, isWon: boolean) =>
  html`<svg class="medal" viewBox="-62 -62 124 124" aria-hidden="true">
    <g fill="${isWon ? '#f7b32b' : '#c6cedc'}">
      ${rim}
      <circle r="52" />
    </g>
    <circle r="47" fill="${isWon ? '#ffe38a' : '#f4f6fa'}" />
    <circle r="43" fill="${isWon ? '#0068e0' : '#6e7990'}" />
    <text y="${text.length > 2 ? 10 : 17}" font-size="${text.length > 2 ? 30 : 50}">${text}</text>
  </svg>`;

/** How it went, and where the app goes on from here: it knows its way by the addresses. */
export const examResult = ({ medal, isWon = true, heading, text, ways }: Result) =>
  html`<div class="result">
    ${medalWith(medal, isWon)}
    <h1 tabindex="-1">${heading}</h1>
    <p>${text}</p>
    <div class="actions">${ways.map((way) => html`<a href="${way.href}">${way.text}</a>`)}</div>
  </div>`;
