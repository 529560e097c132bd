import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';

const BACKGROUND_COLORS = ['#cfe4ff', '#ffe3bf', '#bdebe6', '#e9ddfb', '#dff5c8', '#ffd5c9'];

const people = BACKGROUND_COLORS.map((_, index) =>
  raw(readFileSync(join(__dirname, `people/${index + 1}.svg`), 'utf8')),
);

export const personAt = (index: number) => people[index % people.length];

/** A person with a speech bubble. The index determines the person and the background color. */
export const sceneOf = (index: number, speech: ReturnType<typeof html>) =>
  html`<div
    class="scene"
    style="background: ${BACKGROUND_COLORS[index % BACKGROUND_COLORS.length]}"
  >
    <div class="said">${speech}</div>
    ${personAt(index)}
  </div>`;

/** The speech bubble is above the person, or beside the person in wide windows. */
export const sceneStyle = raw(`
  .scene { position: relative; display: flex; flex-direction: column; align-items: center; border-radius: 20px; overflow: hidden; }
  .scene::before { content: ''; position: absolute; left: 50%; bottom: -12%; width: min(78%, 340px); aspect-ratio: 1; border-radius: 50%;
    background: #fff; opacity: .45; transform: translateX(-50%); }
  .scene > * { position: relative; }
  .scene svg { flex: 1 1 0; min-height: 90px; width: 100%; }
  .said { margin: 20px 20px 14px; padding: 15px 20px; border-radius: 20px; background: #fff; font-size: 20px; line-height: 28px; font-weight: 600; text-align: center; text-wrap: balance; }
  .said::after { content: ''; position: absolute; left: 50%; bottom: -9px; width: 22px; height: 22px; margin-left: -11px; border-radius: 4px; background: inherit; transform: rotate(45deg); }
  @media (min-width: 600px) {
    .scene { flex-direction: row-reverse; justify-content: center; align-items: stretch; }
    .scene::before { left: 24%; }
    .scene svg { flex: 0 0 40%; margin-top: 30px; min-width: 0; }
    .said { flex: 0 1 auto; align-self: center; max-width: 50%; margin: 20px 30px 20px 0; padding: 20px 25px; text-align: left; font-size: 24px; line-height: 32px; }
    .said::after { left: 0; top: 50%; bottom: auto; margin: -11px 0 0 -9px; }
  }
  @media (prefers-reduced-motion: no-preference) {
    .eyes { transform-box: fill-box; transform-origin: center; animation: blink 4.5s 1s infinite; }
    @keyframes blink { 0%, 94%, 100% { transform: none; } 97% { transform: scaleY(.1); } }
  }
`);
