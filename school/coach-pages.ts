import { html } from 'hono/html';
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
        .times button {
          min-height: 44px;
          padding: 0 20px;
          border: 2px solid #0068e0;
          border-radius: 100px;
          background: #fff;
          color: #0068e0;
          font: inherit;
          cursor: pointer;
        }
      </style>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>`,
  );

const TIMES = ['8:30', '10:00', '12:30', '15:00', '17:30'];

/** Where the students of a company choose a time with their coaches. */
export const bookingPage = (now: number, chosen?: string) => {
  if (chosen) {
    return page(
      'Your session is booked',
      html`<p>${chosen}. We have sent you an email with the link.</p>`,
    );
  }
  const days = [1, 2, 3].map((later) =>
    new Date(now + later * 86_400_000).toLocaleDateString('en', {
      weekday: 'long',
      day: 'numeric',
      month: 'long',
    }),
  );
  return page(
    'Choose a time',
    html`<p>Sessions take 25 minutes. Times are New York's.</p>
      <form>
        ${days.map(
          (day) =>
            html`<h2>${day}</h2>
              <div class="times">
                ${TIMES.map(
                  (time) => html`<button name="time" value="${day}, ${time}">${time}</button>`,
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
