import { html } from 'hono/html';
import { choicePractice, choiceStyle } from './choice-practice';
import { htmlPage, pageStyle } from './page';
import type { GrammarTopic } from '../seed/grammar';

export const grammarPage = ({ name, rule, examples, careful, practice }: GrammarTopic) =>
  htmlPage(
    name,
    html`<style>
        ${pageStyle} ${choiceStyle} li {
          margin-bottom: 5px;
        }
        .careful {
          padding: 15px 20px;
          border-radius: 20px;
          background: #fff4e5;
        }
        .careful p {
          margin: 5px 0;
        }
      </style>
      <main>
        <h1>${name}</h1>
        <p>${rule}</p>
        <ul>
          ${examples.map((example) => html`<li>${example}</li>`)}
        </ul>
        <div class="careful">
          <b>Careful!</b>
          <p><s>${careful[0]}</s></p>
          <p>${careful[1]}</p>
        </div>
        <h2>Your turn</h2>
        ${choicePractice(practice)}
      </main>`,
  );
