import { addDays } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import { html, raw } from 'hono/html';
import { dayAt, TIME_ZONE } from '../classes/wall-time';
import { htmlPage, pageStyle } from './page';
import { sceneOf, sceneStyle } from './people';

const page = (title: string, content: ReturnType<typeof html>) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} ${sceneStyle} .scene {
          height: 270px;
          margin: 20px 0 30px;
        }
        .days {
          display: grid;
          gap: 30px 15px;
        }
        .days h2 {
          margin: 0 0 10px;
        }
        .times {
          display: grid;
          grid-template-columns: repeat(3, 1fr);
          gap: 10px;
        }
        .times > *,
        summary {
          box-sizing: border-box;
          min-height: 50px;
          margin: 0;
          padding: 11px 5px;
          border: 2px solid #dce3ef;
          border-bottom-width: 5px;
          border-radius: 15px;
          background: #fff;
          color: #0055cb;
          font-weight: 600;
          text-align: center;
          text-decoration: none;
        }
        .booked {
          grid-template-columns: 1fr;
          max-width: 380px;
          margin: auto;
        }
        summary {
          display: block;
          max-width: 380px;
          margin: 10px auto 30px;
          cursor: pointer;
        }
        .times > a {
          border-color: #0055cb;
          background: #0068e0;
          color: #fff;
        }
        @media (hover: hover) {
          .times > button:hover {
            border-color: #0080ff;
            background: #f5f9ff;
          }
        }
        @media (min-width: 600px) {
          .scene {
            height: 240px;
          }
          .days {
            grid-template-columns: repeat(3, 1fr);
          }
          .days h2 {
            font-size: 16px;
            line-height: 22px;
          }
          .days .times {
            grid-template-columns: 1fr;
          }
        }
      </style>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>`,
  );

/** The coach's index for `sceneOf`, which renders a different person for each index. */
const COACH = 3;

const TIMES = ['08:30', '10:00', '12:30', '15:00', '17:30'];
const SESSION_MS = 25 * 60_000;

const formatTime = (at: number, pattern: string) => formatInTimeZone(at, TIME_ZONE, pattern);

const timesOf = (day: string) =>
  TIMES.map((time) => fromZonedTime(`${day}T${time}`, TIME_ZONE).getTime());
/** The session times that students can book on the next three days. */
const offeredTimes = (now: number) => [1, 2, 3].map((later) => timesOf(dayAt(addDays(now, later))));
/**
 * Whether a session can be booked for this time. Today's times count, too, because the student may have
 * opened the page before midnight.
 */
export const isOffered = (time: number, now: number) =>
  time > now && [timesOf(dayAt(now)), ...offeredTimes(now)].flat().includes(time);

/**
 * Reloads the page after a choice without a new history entry, so that the browser's Back button leaves the
 * page.
 */
const reloadOnSubmit = raw(`<script>
  addEventListener('submit', async (event) => {
    event.preventDefault();
    const body = new FormData(event.target, event.submitter);
    await fetch('', { method: 'POST', body }).catch(() => {});
    location.replace(location.href);
  });
</script>`);

const timesForm = (now: number) =>
  html`<form method="post" class="days">
    ${offeredTimes(now).map(
      (times) =>
        html`<section>
          <h2>${formatTime(times[0], 'EEEE, MMMM d')}</h2>
          <div class="times">
            ${times.map(
              (at) => html`<button name="time" value="${at}">${formatTime(at, 'H:mm')}</button>`,
            )}
          </div>
        </section>`,
    )}
  </form>`;

/** The page on which a company's students book a session with a coach, and find their booking. */
export const bookingPage = (now: number, booked: number | undefined, meeting: string) => {
  if (booked && now < booked + SESSION_MS) {
    return page(
      'Your session is booked',
      html`<p>We have sent you an email with the link. You can find it here, too.</p>
        ${sceneOf(COACH, html`${formatTime(booked, 'EEEE, MMMM d, H:mm')}, New York's time. See you!`)}
        <div class="times booked">
          <a href="${meeting}" target="_blank" rel="noopener">Open the meeting</a>
        </div>
        <details>
          <summary>Choose another time</summary>
          ${timesForm(now)}
        </details>
        ${reloadOnSubmit}`,
    );
  }
  return page(
    'Choose a time',
    html`${sceneOf(COACH, html`Sessions take 25 minutes. Times are New York's.`)} ${timesForm(now)}
    ${reloadOnSubmit}`,
  );
};

export const coachTermsPage = () =>
  page(
    'Coaching: terms and conditions',
    html`<p>Your company pays for your sessions. You can book one a week.</p>
      <p>
        You can cancel up to a day before. A session that you miss without a word counts as taken.
      </p>
      <p>What you say to your coach stays between you; your company learns only that you came.</p>`,
  );
