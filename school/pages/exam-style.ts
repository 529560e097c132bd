import { raw } from 'hono/html';

export const examStyle = raw(`
  main { box-sizing: border-box; min-height: 100vh; min-height: 100dvh; max-width: 720px; display: flex; flex-direction: column; padding: 10px 15px 20px; }
  form, .step:not([hidden]), .result { flex: 1; display: flex; flex-direction: column; }
  .way { display: flex; align-items: center; gap: 10px; min-height: 44px; }
  .way button { flex: none; width: 44px; margin: 0 0 0 -10px; padding: 10px; background: none; color: #101735; }
  .way button[hidden] { display: none; }
  .way svg { display: block; width: 24px; height: 24px; }
  .way b { font-weight: 600; font-size: 14px; font-variant-numeric: tabular-nums; }
  .bar { flex: 1; height: 14px; border-radius: 7px; background: #e4eaf5; overflow: hidden; }
  .bar div { position: relative; width: 0; min-width: 14px; height: 100%; border-radius: 7px; background: #0080ff; }
  .bar div::after { content: ''; position: absolute; inset: 4px 7px auto; height: 3px; border-radius: 2px; background: #fff; opacity: .4; }
  .intro { margin: 10px 0 5px; }
  .intro p { margin: 0 0 5px; }
  /* Its words stay for those who listen to the page. */
  form:not([data-step='0']) .intro { position: absolute; clip-path: inset(50%); }
  .step { margin-top: 10px; gap: 20px; }
  .step .scene { flex: 1 1 230px; max-height: 560px; }
  .said :focus { outline: none; }
  .said u { display: inline-block; min-width: 36px; padding: 0 4px; border-bottom: 3px solid #0080ff; color: #0068e0; text-align: center; text-decoration: none; }
  .answers { display: grid; gap: 10px; }
  .answers button { position: relative; min-height: 56px; margin: 0; padding: 10px 40px; border: 2px solid #dce3ef; border-bottom-width: 5px; border-radius: 15px;
    background: #fff; color: #101735; font-size: 18px; }
  .answers button:active { border-bottom-width: 2px; margin-top: 3px; }
  .answers [aria-pressed=true] { border-color: #0080ff; background: #e5f1ff; color: #0055cb; }
  kbd { display: none; }
  .actions { display: flex; flex-direction: column; gap: 10px; }
  .step .actions { margin-top: auto; }
  .actions a, .actions button { box-sizing: border-box; min-height: 50px; margin: 0; padding: 13px 20px; border-radius: 100px; background: #0068e0; color: #fff;
    font-weight: 600; text-align: center; text-decoration: none; }
  .actions button:disabled { background: #dde2ea; color: #5b6475; }
  .actions a + a { background: #e5f1ff; color: #0055cb; }
  [role=alert] { margin: 0; color: #b00020; text-align: center; }
  [role=alert]:empty { display: none; }
  .result { margin-top: 10px; text-align: center; }
  .result p { margin: 0 0 20px; text-wrap: balance; }
  .result .actions { margin-top: auto; }
  .won { position: relative; flex: 0 1 430px; min-height: 230px; margin-bottom: 30px; border-radius: 20px; background: #cfe4ff; overflow: hidden; }
  .won > svg { position: absolute; bottom: 0; width: 58%; max-width: 250px; left: -9%; }
  .won > svg:nth-of-type(2) { left: auto; right: -9%; transform: scaleX(-1); }
  .won > .medal { left: 50%; bottom: auto; top: 20px; width: 170px; margin-left: -85px; }
  .medal text { font-family: Gabarito, system-ui, sans-serif; font-weight: 700; fill: #fff; text-anchor: middle; }
  .won i { position: absolute; top: -20px; width: 9px; height: 15px; border-radius: 3px; }
  @media (hover: hover) {
    .answers button:hover { border-color: #99cbff; background: #f5f9ff; }
    .answers [aria-pressed=true]:hover { border-color: #0080ff; background: #e5f1ff; }
    .way button:hover { background: #f0f4fb; }
  }
  @media (hover: hover) and (min-width: 600px) {
    .keys kbd { display: block; position: absolute; left: 12px; top: 50%; margin-top: -12px; width: 22px; border: 1px solid #c6cedc; border-radius: 6px; color: #5b6475; font: 600 12px/22px Figtree, system-ui, sans-serif; }
  }
  @media (min-width: 600px) {
    main { padding-top: 20px; }
    .step { margin-top: 20px; }
    .step .scene { max-height: 380px; }
    .answers { grid-auto-flow: column; grid-auto-columns: 1fr; gap: 15px; }
    .answers button { min-height: 72px; }
    .step .actions, .result .actions { align-self: center; width: 380px; margin-top: 0; }
    .won { flex: 0 1 380px; }
    .won > svg { left: 2%; }
    .won > svg:nth-of-type(2) { right: 2%; }
    .won > .medal { top: 50px; width: 220px; margin-left: -110px; }
  }
  @media (max-height: 540px) {
    .intro { position: absolute; clip-path: inset(50%); }
    .said { margin: 12px; padding: 10px 15px; font-size: 18px; line-height: 24px; }
    .step .scene { flex-basis: 170px; }
    .step { gap: 12px; }
    .answers button { min-height: 50px; }
  }
  @media (prefers-reduced-motion: no-preference) {
    .bar div { transition: width 400ms cubic-bezier(.34, 1.4, .64, 1); }
    .answers [aria-pressed=true] { animation: press 250ms cubic-bezier(.34, 1.56, .64, 1); }
    .chosen u { animation: press 300ms cubic-bezier(.34, 1.56, .64, 1); }
    .chosen .scene > svg { transform-origin: bottom; animation: nod 350ms; }
    .medal { animation: win 500ms 150ms cubic-bezier(.34, 1.56, .64, 1) backwards; }
    .won i { animation: fall 2.4s cubic-bezier(.3, .2, .7, 1) backwards; }
    @keyframes press { from { transform: scale(.94); } }
    @keyframes nod { 40% { transform: scale(.99, 1.05); } }
    @keyframes win { from { transform: scale(0) rotate(-30deg); } }
    @keyframes fall { to { transform: translateY(430px) rotate(540deg); } }
  }
`);
