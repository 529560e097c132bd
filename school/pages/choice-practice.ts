import { html, raw } from 'hono/html';
import { icon } from './page';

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
      group.classList.add('solved');
      if (document.querySelector('fieldset:not(.solved)')) return;
      const end = document.querySelector('.end');
      end.hidden = false;
      end.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    };
  }
}
`);

export const choiceStyle = raw(`
  fieldset { border: 2px solid #e3e9f4; border-radius: 20px; padding: 20px; margin: 0 0 15px; min-width: 0; }
  fieldset.solved { border-color: #8fd0a5; background: #f3fbf5; }
  fieldset p { margin: 0 0 15px; font-size: 20px; line-height: 28px; font-weight: 600; }
  u { display: inline-block; min-width: 36px; padding: 0 4px; border-bottom: 3px solid #0080ff; color: #0068e0; text-align: center; text-decoration: none; }
  .solved u { border-color: #2e7d32; color: #2e7d32; }
  fieldset button { min-height: 48px; border: 2px solid #dce3ef; border-bottom-width: 5px; border-radius: 15px; background: #fff; color: #101735; margin: 0 6px 8px 0; }
  fieldset button:disabled { background: #fff; opacity: .6; }
  fieldset button.right { border-color: #1b5e20; background: #2e7d32; color: #fff; opacity: 1; }
  fieldset button.wrong { border-color: #a61e1e; background: #c62828; color: #fff; }
  .end { display: flex; align-items: center; gap: 15px; margin: 30px 0 0; padding: 20px; border-radius: 20px; background: #dff5c8; font: 700 20px/26px Gabarito, system-ui, sans-serif; }
  .end[hidden] { display: none; }
  .end svg { flex: none; width: 48px; border-radius: 50%; background: #2e7d32; }
  @media (hover: hover) { fieldset button:enabled:not(.wrong):hover { border-color: #99cbff; background: #f5f9ff; } }
  @media (prefers-reduced-motion: no-preference) {
    fieldset .right, .solved u { animation: press 300ms cubic-bezier(.34, 1.56, .64, 1); }
    fieldset .wrong { animation: shake 240ms; }
    .end { animation: press 350ms cubic-bezier(.34, 1.56, .64, 1); }
    .end svg { animation: win 500ms 150ms cubic-bezier(.34, 1.56, .64, 1) backwards; }
    @keyframes press { from { transform: scale(.9); } }
    @keyframes shake { 25%, 75% { transform: translateX(-5px); } 50%, 90% { transform: translateX(5px); } }
    @keyframes win { from { transform: scale(0) rotate(-60deg); } }
  }
`);

/** Sentences with a gap to fill. `end` is the text that appears after the last sentence. */
export const choicePractice = (choices: Choice[], end: string) =>
  html`${choices.map(([sentence, right, ...wrong]) => {
      const [before, after] = sentence.split('___');
      return html`<fieldset>
        <p>${before}<u>…</u>${after}</p>
        ${[right, ...wrong]
          .sort((a, b) => a.localeCompare(b))
          .map((word) =>
            word === right
              ? html`<button data-right>${word}</button>`
              : html`<button>${word}</button>`,
          )}
      </fieldset>`;
    })}
    <div role="status">
      <div class="end" hidden>${icon('m7 12.5 3.5 3.5 6.5-7.5', '#fff')}${end}</div>
    </div>
    <script>
      ${script};
    </script>`;
