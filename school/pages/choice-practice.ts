import { html, raw } from 'hono/html';

export type Choice = [sentence: string, right: string, ...wrong: string[]];

const script = raw(`
for (const group of document.querySelectorAll('fieldset')) {
  const word = group.querySelector('u');
  for (const button of group.querySelectorAll('button')) {
    button.onclick = () => {
      const isRight = 'right' in button.dataset;
      button.classList.add(isRight ? 'right' : 'wrong');
      button.setAttribute('aria-label', button.textContent + (isRight ? ': right' : ': wrong'));
      if (!isRight) return;
      word.textContent = button.textContent;
      group.querySelectorAll('button').forEach((one) => (one.disabled = true));
      group.dispatchEvent(new Event('solved', { bubbles: true }));
    };
  }
}
`);

export const choiceStyle = raw(`
  fieldset { border: 2px solid #e3e9f4; border-radius: 20px; padding: 15px 20px; margin: 0 0 15px; }
  fieldset p { margin: 0 0 15px; font-size: 18px; line-height: 26px; }
  u { text-decoration: none; border-bottom: 2px solid #0068e0; padding: 0 6px; font-weight: 600; }
  fieldset button { background: #e5f1ff; color: #0055cb; margin: 0 6px 6px 0; }
  fieldset button.right, fieldset button.right:disabled { background: #2e7d32; color: #fff; }
  fieldset button.wrong, fieldset button.wrong:disabled { background: #c62828; color: #fff; }
`);

/** Sentences with a gap; the right word fills it. */
export const choicePractice = (choices: Choice[]) =>
  html`${choices.map(([sentence, right, ...wrong]) => {
      const [before, after] = sentence.split('___');
      return html`<fieldset>
        <p>${before}<u>&nbsp;…&nbsp;</u>${after}</p>
        ${[right, ...wrong]
          .sort((a, b) => a.localeCompare(b))
          .map((word) =>
            word === right
              ? html`<button data-right>${word}</button>`
              : html`<button>${word}</button>`,
          )}
      </fieldset>`;
    })}
    <script>
      ${script};
    </script>`;
