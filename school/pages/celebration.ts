import { html, raw } from 'hono/html';
import { personAt } from './people';

export const celebrationStyle = raw(`
  .result { margin-top: 10px; text-align: center; }
  .result h2 { margin: 0 0 10px; font-size: 24px; line-height: 30px; }
  .result h2:focus, .result h1:focus { outline: none; }
  .result p { margin: 0 0 20px; text-wrap: balance; }
  .result .actions { margin-top: auto; }
  .won { position: relative; flex: 1 1 230px; max-height: 430px; margin-bottom: 30px; border-radius: 20px; background: #cfe4ff; overflow: hidden; }
  .won > svg { position: absolute; bottom: 0; width: 52%; max-width: 250px; left: -5%; }
  .won > svg:nth-of-type(2) { left: auto; right: -5%; transform: scaleX(-1); }
  .won > .medal { left: 50%; bottom: auto; top: 20px; width: 170px; margin-left: -85px; }
  .medal text { font-family: Gabarito, system-ui, sans-serif; font-weight: 700; fill: #fff; text-anchor: middle; }
  .won i { position: absolute; top: -20px; width: 9px; height: 15px; border-radius: 3px; }
  @media (min-height: 740px) {
    .won > .medal { top: 35px; width: 200px; margin-left: -100px; }
  }
  @media (min-width: 600px) {
    .result .actions { margin-top: 0; }
    .won { max-height: 380px; }
    .won > svg { left: 2%; }
    .won > svg:nth-of-type(2) { right: 2%; }
    .won > .medal { top: 50px; width: 220px; margin-left: -110px; }
  }
  @media (min-width: 600px) and (min-height: 700px) {
    .won { max-height: 500px; }
    .won > svg { max-width: 310px; left: -2%; }
    .won > svg:nth-of-type(2) { right: -2%; }
    .won > .medal { top: 36px; width: 250px; margin-left: -125px; }
  }
  @media (max-height: 540px) {
    .won { margin-bottom: 15px; }
    .won > svg { max-width: 170px; }
    .won > .medal { top: 12px; width: 120px; margin-left: -60px; }
  }
  @media (prefers-reduced-motion: no-preference) {
    .medal { animation: win 500ms 150ms cubic-bezier(.34, 1.56, .64, 1) backwards; }
    .won i { animation: fall 2.4s cubic-bezier(.3, .2, .7, 1) backwards; }
    @keyframes win { from { transform: scale(0) rotate(-30deg); } }
    @keyframes fall { to { transform: translateY(540px) rotate(540deg); } }
  }
`);

/** The scalloped edge of the medal. */
const rim = Array.from({ length: 20 }, (_, index) => {
  const angle = (index * Math.PI) / 10;
  return html`<circle cx="${51 * Math.cos(angle)}" cy="${51 * Math.sin(angle)}" r="9" />`;
});

const medalWith = (text: string, isPassed: boolean) =>
  html`<svg class="medal" viewBox="-62 -62 124 124" aria-hidden="true">
    <g fill="${isPassed ? '#f7b32b' : '#c6cedc'}">
      ${rim}
      <circle r="52" />
    </g>
    <circle r="47" fill="${isPassed ? '#ffe38a' : '#f4f6fa'}" />
    <circle r="43" fill="${isPassed ? '#0068e0' : '#6e7990'}" />
    <text y="${text.length > 2 ? 10 : 17}" font-size="${text.length > 2 ? 30 : 50}">${text}</text>
  </svg>`;

const COLORS = ['#ff7a1a', '#ffb02e', '#f2486b', '#00897f', '#6a3fd0', '#0080ff'];

/** Confetti that falls once. With reduced motion, the confetti stays out of view above the image. */
const confetti = Array.from(
  { length: 24 },
  (_, index) =>
    html`<i
      style="left: ${(index * 37) % 100}%; background: ${COLORS[index % COLORS.length]}; animation-delay: ${(index * 170) % 900}ms"
    ></i>`,
);

/** Two students and a medal, with confetti if the student has passed. */
export const celebration = (medal: string, isPassed = true) =>
  html`<div class="won" ${isPassed ? '' : raw('style="background: #e4eaf5"')}>
    ${personAt(0)} ${personAt(1)} ${medalWith(medal, isPassed)} ${isPassed ? confetti : ''}
  </div>`;
