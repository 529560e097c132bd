import { html, raw } from 'hono/html';
import { testQuestions } from '../seed/test-questions';
import { celebration, celebrationStyle } from './celebration';
import { htmlPage, pageStyle } from './page';
import { sceneStyle } from './people';
import { questionStep, stepsOf, stepsScript, stepsStyle } from './steps';

/** A wrong word says so and leaves the question open. */
const script = raw(`
const rights = ${JSON.stringify(testQuestions.map(([, right]) => right))};
flow.onclick = ({ target }) => {
  const answer = target.closest('.answers button');
  if (isBusy || !answer) return;
  const isRight = answer.value === rights[now];
  answer.classList.add(isRight ? 'right' : 'wrong');
  answer.setAttribute('aria-label', answer.value + (isRight ? ': right' : ': wrong'));
  if (!isRight) return;
  fill(answer);
  done();
  go(now + 1, 900);
};
`);

export const testPracticePage = (firstName: string) =>
  htmlPage(
    'Test preparation',
    html`<style>
        ${pageStyle} ${sceneStyle} ${stepsStyle} ${celebrationStyle}
      </style>
      <main>
        <div data-step="0">
          ${stepsOf({
            heading: `Ready for your test, ${firstName}?`,
            introduction:
              'Choose the word that fits. Every question is like those of the real test.',
            previous: 'Previous question',
            steps: testQuestions.map(questionStep),
            end: html`<div class="result">
              ${celebration(`${testQuestions.length}`)}
              <h2 tabindex="-1">Well done! You are ready.</h2>
              <p>You solved all ${testQuestions.length} questions.</p>
            </div>`,
          })}
        </div>
      </main>
      <script>
        ${stepsScript} ${script};
      </script>`,
  );
