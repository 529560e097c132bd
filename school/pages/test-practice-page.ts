import { html, raw } from 'hono/html';
import { testQuestions } from '../seed/test-questions';
import { celebration, celebrationStyle } from './celebration';
import { htmlPage, pageStyle } from './page';
import { sceneStyle } from './people';
import { questionStep, stepsOf, stepsScript, stepsStyle } from './steps';

/** A wrong answer shows a hint, and the student can try again. */
const script = raw(`
const rights = ${JSON.stringify(testQuestions.map(({ choice: [, right] }) => right))};
const hints = ${JSON.stringify(testQuestions.map(({ hint }) => hint))};
flow.onclick = ({ target }) => {
  const answer = target.closest('.answers button');
  if (isBusy || !answer) return;
  const isRight = answer.value === rights[now];
  answer.classList.add(isRight ? 'right' : 'wrong');
  answer.setAttribute('aria-label', answer.value + (isRight ? ': right' : ': wrong'));
  if (!isRight) {
    const said = steps[now].querySelector('.said');
    if (!said.querySelector('small')) {
      said.append(Object.assign(document.createElement('small'), { role: 'alert', textContent: hints[now] }));
    }
    return;
  }
  fill(answer);
  done();
  go(now + 1, 900);
};
`);

export const testPracticePage = (firstName: string) =>
  htmlPage(
    'Test preparation',
    html`<style>
        ${pageStyle} ${sceneStyle} ${stepsStyle} ${celebrationStyle} .said small {
          display: block;
          margin-top: 8px;
          font-size: 16px;
          line-height: 22px;
          font-weight: 400;
          color: #4a5468;
          text-align: inherit;
        }
      </style>
      <main>
        <div data-step="0">
          ${stepsOf({
            heading: `Ready for your test, ${firstName}?`,
            introduction:
              'Choose the word that fits. Every question is like those of the real test.',
            previous: 'Previous question',
            steps: testQuestions.map(({ choice }, index) => questionStep(choice, index)),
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
