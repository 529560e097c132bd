import { html } from 'hono/html';
import { choicePractice, choiceStyle } from '../pages/choice-practice';
import { htmlPage, pageStyle } from '../pages/page';
import { testQuestions } from '../seed/test-questions';
import { refusal, service } from '../service';
import { testPrepTokens } from '../tokens';

/** The outside provider that prepares students for language tests. */
export const testprep = service('none');

testprep.get('/sso', (c) => {
  const now = c.get('school').now();
  const guest = testPrepTokens.read(c.req.query('token') ?? '', now);
  const student = c.get('world').students.find(({ contactId }) => contactId === guest?.userID);
  if (!student) throw refusal(401, 'This link has expired');
  return c.html(
    htmlPage(
      'Test preparation',
      html`<style>
          ${pageStyle} ${choiceStyle} progress {
            width: 100%;
            height: 15px;
            accent-color: #0068e0;
          }
        </style>
        <main>
          <h1>Ready for your test, ${student.firstName}?</h1>
          <p>Choose the word that fits. Every question is like those of the real test.</p>
          <progress value="0" max="${testQuestions.length}" aria-label="Solved"></progress>
          <h2>Part 1: Grammar and vocabulary</h2>
          ${choicePractice(testQuestions)}
          <h2 id="end" role="status"></h2>
        </main>
        <script>
          const bar = document.querySelector('progress');
          document.addEventListener('solved', () => {
            bar.value++;
            if (bar.value === bar.max)
              document.querySelector('#end').textContent = 'Well done! You are ready.';
          });
        </script>`,
    ),
  );
});
