import { html } from 'hono/html';
import { htmlPage, pageStyle } from '../pages/page';
import type { Language } from '../messages';
import {
  activityPoints,
  DEMOTION_ZONE,
  leagues,
  otherBadges,
  PROMOTION_ZONE,
  weeklyBadges,
  type ScoredActivity,
} from '../seed/game';
import { gameRules } from '../seed/game-rules';
import { httpError, service, urlOf, type Ctx } from '../service';

/** The pages with the game's rules, which need no token. Each language has its own folder. */
export const rules = service('none');

const textsOf = (c: Ctx) => {
  const language = (c.req.param('language') ?? '').toLowerCase();
  if (!Object.hasOwn(gameRules, language)) throw httpError(404, 'No rules in that language');
  return { language, ...gameRules[language as Language] };
};

const withZones = (text: string) =>
  text.replace('{top}', `${PROMOTION_ZONE}`).replace('{bottom}', `${DEMOTION_ZONE + 1}`);

const page = (language: string, title: string, content: ReturnType<typeof html>) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} h2 {
          color: #0068e0;
        }
        table {
          width: 100%;
          border-spacing: 0;
        }
        td {
          padding: 8px 0;
          border-bottom: 1px solid #e9edf4;
        }
        td + td {
          text-align: right;
          font:
            700 20px/26px Gabarito,
            system-ui,
            sans-serif;
          color: #0068e0;
        }
        ul {
          display: grid;
          grid-template-columns: repeat(auto-fill, minmax(70px, 1fr));
          gap: 15px;
          padding: 0;
          list-style: none;
          font-size: 12px;
          line-height: 16px;
          text-align: center;
        }
        img {
          display: block;
          height: 96px;
          max-width: 100%;
          margin: 0 auto 5px;
          object-fit: contain;
        }
        .welcome {
          min-height: calc(100vh - 60px);
          display: flex;
          flex-direction: column;
          align-items: center;
          justify-content: center;
          text-align: center;
          text-wrap: balance;
        }
        /* The leagues' images hang on a line like luggage tags. */
        .welcome ul {
          box-sizing: border-box;
          width: 100%;
          grid-template-columns: repeat(4, 1fr);
          gap: 20px 5px;
          margin: 0 0 30px;
          padding: 0 10px 25px;
          border-radius: 20px;
          background: #cfe4ff;
          font-weight: 600;
        }
        .welcome li {
          position: relative;
        }
        .welcome li::before {
          content: '';
          position: absolute;
          top: 22px;
          left: -10px;
          right: -10px;
          height: 4px;
          background: #0068e0;
        }
        .welcome img {
          position: relative;
          height: clamp(84px, 15vh, 130px);
          margin: 16px auto 10px;
          transform: rotate(-4deg);
          transform-origin: 50% 8px;
        }
        .welcome li:nth-child(even) img {
          transform: rotate(5deg);
        }
        .welcome p {
          max-width: 460px;
          margin: 0 0 20px;
          font-size: 18px;
          line-height: 26px;
        }
        .welcome h1 {
          font-size: 32px;
          line-height: 38px;
        }
        @media (min-width: 600px) {
          .welcome img {
            height: 150px;
          }
        }
        @media (prefers-reduced-motion: no-preference) {
          .welcome img {
            animation: swing 2.4s ease-out;
          }
          .welcome li:nth-child(even) img {
            animation-delay: 120ms;
          }
          @keyframes swing {
            0% {
              transform: rotate(16deg);
            }
            25% {
              transform: rotate(-13deg);
            }
            50% {
              transform: rotate(9deg);
            }
            75% {
              transform: rotate(-7deg);
            }
          }
        }
        .start {
          margin-top: 10px;
          display: inline-block;
          padding: 11px 24px;
          border-radius: 100px;
          background: #0068e0;
          color: #fff;
          font-weight: 600;
          text-decoration: none;
        }
      </style>
      <main>${content}</main>`,
    language,
  );

const images = (c: Ctx, kind: string, all: { uuid: string; name: string }[]) =>
  all.map(
    ({ uuid, name }) =>
      html`<li>
        <img src="${urlOf(c, 'lessons')}/gamification/${kind}/highres/${uuid}.png" alt="" />${name}
      </li>`,
  );

rules.get('/:language/intro.html', (c) => {
  const { language, title, welcome, start } = textsOf(c);
  return c.html(
    page(
      language,
      title,
      html`<div class="welcome">
        <ul>
          ${images(c, 'leagues', leagues)}
        </ul>
        <h1>${title}</h1>
        <p>${welcome}</p>
        <a class="start" href="index.html">${start}</a>
      </div>`,
    ),
  );
});

rules.get('/:language/index.html', (c) => {
  const texts = textsOf(c);
  const paragraphs = (list: string[]) => list.map((text) => html`<p>${withZones(text)}</p>`);
  const points = Object.entries(texts.points.activities).map(
    ([activity, name]) =>
      html`<tr>
        <td>${name}</td>
        <td>${activityPoints[activity as ScoredActivity]}</td>
      </tr>`,
  );
  return c.html(
    page(
      texts.language,
      texts.title,
      html`<h1>${texts.title}</h1>
        <h2 id="points">${texts.points.title}</h2>
        <p>${texts.points.text}</p>
        <table>
          ${points}
        </table>
        <h2 id="leagues">${texts.leagues.title}</h2>
        ${paragraphs(texts.leagues.text)}
        <ul>
          ${images(c, 'leagues', leagues)}
        </ul>
        <h2 id="badges">${texts.badges.title}</h2>
        ${paragraphs(texts.badges.text)}
        <ul>
          ${images(c, 'badges', [...weeklyBadges, ...otherBadges])}
        </ul>`,
    ),
  );
});
