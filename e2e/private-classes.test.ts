import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, checkAccess, DESKTOP, startSchool, test } from './harness';

const { school, openAs } = startSchool();
const SELECT = '/v1/liveclasslesson-tracks/select';

const signIn = async (username: string, viewport?: typeof DESKTOP) => {
  const page = await openAs(username, viewport && { viewport });
  return page;
};
const enrolments = () =>
  school.arrivals.filter(({ method, path }) => method === 'POST' && path === SELECT).length;

/** Puts all texts into elements of its own, as translators do that pay no heed to the page's refusal. */
const translate = (page: Page) =>
  page.evaluate(() => {
    const takeTexts = () => {
      const walk = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const texts: Text[] = [];
      while (walk.nextNode()) texts.push(walk.currentNode as Text);
      for (const text of texts) {
        if (text.parentElement?.localName === 'font') continue;
        const font = document.createElement('font');
        font.textContent = text.data;
        text.replaceWith(font);
      }
    };
    takeTexts();
    new MutationObserver(takeTexts).observe(document.body, { childList: true, subtree: true });
  });

test('a first topic is chosen at once, and the home then shows it', async () => {
  school.world.prod.privateClasses.selectedTracks.delete(1001);
  const page = await signIn('maria');
  await button(page, 'Choose your topic').click();
  await page.getByText('What do you want to talk about?').waitFor();
  await checkAccess(page);
  await button(page, 'See how it works').click();
  await button(page, 'Got it').click();

  await button(page, /Travel talk/).click();
  await page.getByText('0 / 4').waitFor();
  await checkAccess(page);
  // Nobody waits for a connection without being told.
  await page.context().setOffline(true);
  await button(page, 'Choose this topic').click();
  await page.getByText(/try again/i).waitFor();
  await page.context().setOffline(false);
  school.plan({ service: 'courses', path: SELECT, method: 'POST', status: 500 });
  await button(page, 'Choose this topic').click();
  await page.getByText('Choose this topic', { exact: true }).waitFor();
  await button(page, 'Choose this topic').click();
  await page.getByText('Go to my classes').waitFor();
  // By itself the failure's message would stay for seconds.
  await page.getByRole('alert').waitFor({ state: 'detached', timeout: 1500 });
  await page.getByText('Go to my classes').click();
  await page.getByText('Travel talk', { exact: true }).waitFor();
  assert.equal(enrolments(), 2);
});

test('another topic takes the place of the own one only after a question, also on a translated page', async () => {
  const page = await signIn('maria', DESKTOP);
  await translate(page);
  await page.getByText('Small talk', { exact: true }).waitFor();
  // The first leads to the league.
  await page.getByText('See all »').last().click();
  await button(page, /The job interview/).click();
  await button(page, 'Choose this topic').click();
  await checkAccess(page);
  await button(page, 'Keep mine').click();
  assert.equal(enrolments(), 0);
  await button(page, 'Choose this topic').click();
  await button(page, 'Change topic').click();
  await page.getByText('Go to my classes').waitFor();
  assert.equal(enrolments(), 1);
});

test("the home's lessons lead to what the teacher wrote", async () => {
  const page = await signIn('maria');
  await button(page, /^Lessons \d/i).click();
  await page.getByText('3 / 6').last().waitFor();
  await checkAccess(page);
  await button(page, 'Feedback').first().click();
  await page.getByText(/you started the conversation with confidence/).waitFor();
  await button(page, 'Close').last().click();
  await page.getByText('3 / 6').last().waitFor();
});

test('a student books the coach that the company pays for', async () => {
  const page = await signIn('omar');
  await button(page, 'Meet your coaches').click();
  await page.getByText('Northwind Foods gives you a coach').waitFor();
  await checkAccess(page);
  const [terms] = await Promise.all([
    page.waitForEvent('popup'),
    button(page, 'terms and conditions').click(),
  ]);
  await terms.getByText('Coaching: terms and conditions').waitFor();
  // Behind another tab, frames miss clicks.
  await terms.close();

  await button(page, 'Book a session').click();
  await page.getByText('Coaching for Northwind Foods').last().waitFor();
  const booking = page.frameLocator('iframe');
  await booking.getByText('Choose a time').waitFor();
  // The cover over a page that loads would take the press.
  await page.getByRole('progressbar', { name: 'Loading' }).last().waitFor({ state: 'hidden' });
  await button(booking, '10:00').first().click();
  await booking.getByText('Your session is booked').waitFor();
  // The booked one stays until there is another.
  const held = new Map(school.world.prod.coaching.sessions);
  await booking.getByText('Choose another time').click();
  await button(booking, '17:30').first().waitFor();
  assert.deepEqual(school.world.prod.coaching.sessions, held);
  await button(booking, '17:30').first().click();
  await booking.getByText(/17:30, New York/).waitFor();
});

test('lessons that could not be loaded can be asked for again', async () => {
  school.plan({ service: 'courses', path: '/v1/liveclasslessons', status: 500, times: Infinity });
  const page = await signIn('maria');
  await button(page, /^Lessons/i).click();
  await button(page, 'Try again').waitFor();
  school.planned.length = 0;
  await button(page, 'Try again').click();
  await page.getByText('3 / 6').last().waitFor();
});
