import { html } from 'hono/html';
import { choicePractice, choiceStyle } from './choice-practice';
import { htmlPage, icon, pageStyle } from './page';
import { sceneOf, sceneStyle } from './people';
import type { GrammarTopic } from '../seed/grammar';

export const grammarPage = ({ name, rule, examples, commonMistake, practice }: GrammarTopic) =>
  htmlPage(
    name,
    html`<style>
        ${pageStyle} ${sceneStyle} ${choiceStyle} .rule {
          margin: 0 0 20px;
          font-size: 18px;
          line-height: 26px;
        }
        .scene {
          height: 380px;
        }
        .said p {
          margin: 0;
        }
        .said p + p {
          margin-top: 8px;
        }
        .careful {
          display: grid;
          grid-template-columns: auto 1fr;
          gap: 8px 10px;
          margin-top: 15px;
          padding: 20px;
          border-radius: 20px;
          background: #fff4e5;
        }
        .careful b {
          grid-column: 1 / 3;
        }
        .careful svg {
          width: 24px;
        }
        @media (min-width: 600px) {
          .scene {
            height: 260px;
          }
        }
      </style>
      <main>
        <h1>${name}</h1>
        <p class="rule">${rule}</p>
        ${sceneOf(name.length, html`${examples.map((example) => html`<p>${example}</p>`)}`)}
        <div class="careful">
          <b>Careful!</b>
          ${icon('M7 7l10 10M17 7L7 17', '#b00020')}
          <span><s>${commonMistake[0]}</s></span> ${icon('M6 12.5l4 4 8-9', '#2e7d32')}
          <span>${commonMistake[1]}</span>
        </div>
        <h2>Your turn</h2>
        ${choicePractice(practice, "All right! That's how it works.")}
      </main>`,
  );
