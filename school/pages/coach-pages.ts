import { addDays } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import { html } from 'hono/html';
import { dayAt, ZONE } from '../classes/wall-time';
import { htmlPage, pageStyle } from './page';

const page = (title: string, content: ReturnType<typeof html>) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} .times {
          display: flex;
          flex-wrap: wrap;
          gap: 10px;
        }
        .times > * {
          display: inline-flex;
          align-items: center;
          min-height: 44px;
          box-sizing: border-box;
          padding: 0 20px;
          border: 2px solid #0068e0;
          border-radius: 100px;
          background: #fff;
          color: #0068e0;
          font: inherit;
          text-decoration: none;
          cursor: pointer;
        }
        .times > a {
          background: #0068e0;
          color: #fff;
        }
      </style>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>`,
  );

const TIMES = ['08:30', '10:00', '12:30', '15:00', '17:30'];
const SESSION_MS = 25 * 60_000;

const written = (at: number, pattern: string) => formatInTimeZone(at, ZONE, pattern);

const timesOf = (day: string) =>
  TIMES.map((time) => fromZonedTime(`${day}T${time}`, ZONE).getTime());
/** The times of the next three days. */
const offers = (now: number) => [1, 2, 3].map((later) => timesOf(dayAt(addDays(now, later))));
/** Whoever opened the page before midnight still finds the times of the day that has begun since. */
export const isOffered = (time: number, now: number) =>
  time > now && [timesOf(dayAt(now)), ...offers(now)].flat().includes(time);

/** Where the students of a company choose a time with their coaches, and find it again. */
export const bookingPage = (now: number, booked: number | undefined, meeting: string) => {
  if (booked && now < booked + SESSION_MS) {
    return page(
      'Your session is booked',
      html`<p>${written(booked, 'EEEE, MMMM d, H:mm')}, New York's time.</p>
        <p>We have sent you an email with the link. You find it here, too.</p>
        <form method="post" class="times">
          <a href="${meeting}" target="_blank" rel="noopener">Open the meeting</a>
          <button name="time" value="">Choose another time</button>
        </form>`,
    );
  }
  return page(
    'Choose a time',
    html`<p>Sessions take 25 minutes. Times are New York's.</p>
      <form method="post">
        ${offers(now).map(
          (times) =>
            html`<h2>${written(times[0], 'EEEE, MMMM d')}</h2>
              <div class="times">
                ${times.map(
                  (at) => html`<button name="time" value="${at}">${written(at, 'H:mm')}</button>`,
                )}
              </div>`,
        )}
      </form>`,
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
