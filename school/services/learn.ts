import { html } from 'hono/html';
import { drawCertificate } from '../pages/certificate';
import { bookingPage, coachTermsPage, isOffered } from '../pages/coach-pages';
import { invitationPage } from '../pages/invitation';
import { messagesIn } from '../messages';
import { grammarPage } from '../pages/grammar-page';
import { htmlPage, pageStyle } from '../pages/page';
import { grammarTopics } from '../seed/grammar';
import { testGuidePage, testGuides } from '../pages/test-guide-page';
import { addressOf, refusal, service, type Ctx } from '../service';
import { readToken } from '../tokens';

export const learn = service('bearer', ['*']);

/** The page that a student shares; `src` is the address of the certificate's picture in Base64. */
learn.get('/certificate.html', (c) => {
  // The address comes unencoded, so that its plus signs arrive as blanks.
  const source = (c.req.query('src') ?? '').replaceAll(' ', '+');
  const image = Buffer.from(source, 'base64').toString();
  if (!URL.canParse(image) || !/^https?:$/.test(new URL(image).protocol)) {
    throw refusal(400, 'There is no such certificate');
  }
  return c.html(
    htmlPage(
      'Talkvane certificate',
      html`<style>
          body {
            margin: 0;
            min-height: 100vh;
            display: grid;
            place-content: center;
            padding: 24px;
            box-sizing: border-box;
            background: #eef2fb;
          }
          img {
            width: min(100%, 960px);
            border-radius: 8px;
            box-shadow: 0 8px 32px #1d2b4f33;
          }
        </style>
        <img src="${image}" alt="Certificate of completion of a Talkvane English course level" />`,
    ),
  );
});

/** A certificate to print or to keep; the student comes with the app's own token. */
learn.get('/progress/certificate/:level', (c) => {
  const claims = readToken(c.req.query('vt_sso_token') ?? '', c.get('school').now());
  const student = c.get('world').students.find(({ id }) => id === claims?.PERSON_ID);
  if (!student) throw refusal(401, 'Sign in first');
  const level = c.req.param('level');
  if (!Object.hasOwn(student.certificates, level))
    throw refusal(404, 'There is no certificate yet');
  c.header('Referrer-Policy', 'no-referrer');
  return c.html(
    htmlPage(
      'Your Talkvane certificate',
      html`<style>
          ${pageStyle} main {
            max-width: 960px;
            text-align: center;
          }
          svg {
            display: block;
            width: 100%;
            height: auto;
            margin-bottom: 20px;
            border-radius: 8px;
            box-shadow: 0 2px 8px #10173514;
          }
          @page {
            size: landscape;
            margin: 0;
          }
          @media print {
            main {
              padding: 0;
            }
            svg {
              height: 100vh;
              margin: 0;
              box-shadow: none;
            }
            button {
              display: none;
            }
          }
        </style>
        <main>
          ${drawCertificate(student, Number(level))}
          <button onclick="print()">Print or save as PDF</button>
        </main>
        <script>
          // The token stays neither in the address bar nor in the history.
          history.replaceState(null, '', location.pathname);
        </script>`,
    ),
  );
});

/** Where those who aren't students yet are welcomed. */
learn.get('/signup/:language', (c) => {
  const language = c.req.param('language');
  const texts = messagesIn(language);
  return c.html(
    invitationPage({
      language,
      heading: texts['signupPage.title'],
      line: texts['signupPage.text'],
      picture: `${addressOf(c, 'lessons')}/commons/resources/images/hello.jpg`,
      link: texts['mobile.help.talkToTeam'],
      href: 'tel:+15550100199',
    }),
  );
});

learn.get('/legal/:text{terms|privacy}/:language', (c) => {
  const { text, language } = c.req.param();
  const texts = messagesIn(language);
  const heading = texts[`legalPage.${text}.heading`];
  return c.html(
    htmlPage(
      heading,
      html`<style>
          ${pageStyle}
        </style>
        <main>
          <h1>${heading}</h1>
          <p>${texts[`legalPage.${text}.text`]}</p>
        </main>`,
      language,
    ),
  );
});

/** How to prepare for the well-known tests of English. */
learn.get('/test-preparation/:language', (c) => {
  const language = c.req.param('language');
  return c.html(testGuidePage(Object.hasOwn(testGuides, language) ? language : 'en'));
});

/** The grammar guide; it is written in English only. */
learn.get('/guide/en_US/:chapter/:page', (c) => {
  const { chapter, page } = c.req.param();
  const topic = grammarTopics.find((one) => `${one.page}.html` === `${chapter}/${page}`);
  if (!topic) throw refusal(404, 'There is no such page');
  return c.html(grammarPage(topic));
});

/** Whoever has the link of a student is that student: the page can't ask for a sign-in. */
const guestOf = (c: Ctx) => {
  const id = c.get('world').coaching.guests.get(c.req.query('guest') ?? '');
  const student = c.get('world').students.find((one) => one.id === id);
  if (student?.companyUuid !== c.req.param('company')) throw refusal(404, 'This link is too old');
  return student!;
};

learn.get('/coaches/:company', (c) => {
  const { id, firstName, lastName } = guestOf(c);
  const name = encodeURIComponent(`${firstName} ${lastName}`);
  const meeting = `${addressOf(c, 'meetings')}/j/83${id}?uname=${name}&pwd=coach`;
  const booked = c.get('world').coaching.sessions.get(id);
  return c.html(bookingPage(c.get('school').now(), booked, meeting));
});

/** A session takes the place of the one before. */
learn.post('/coaches/:company', async (c) => {
  const { id } = guestOf(c);
  const { sessions } = c.get('world').coaching;
  const { time } = await c.req.parseBody();
  if (!isOffered(Number(time), c.get('school').now())) throw refusal(409, 'That time is gone');
  sessions.set(id, Number(time));
  return c.redirect(c.req.url, 303);
});

learn.get('/coach-terms', (c) => c.html(coachTermsPage()));
