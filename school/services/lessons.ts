import { sendMedia } from '../files';
import { raw } from 'hono/html';
import { invitationPage } from '../pages/invitation';
import { messagesIn } from '../messages';
import { referralBonusIn } from '../seed/places';
import { httpError, service, urlOf } from '../service';

/** Lesson media and other static files from `school/media/lessons`. */
export const lessons = service('bearer', ['*']);

/** The referral page. The student's data in its URL is URL-encoded twice. */
lessons.get('/production/private-classes/assets/extole.html', (c) => {
  const read = (name: string) => {
    try {
      return decodeURIComponent(c.req.query(name) ?? '');
    } catch {
      throw httpError(400, `${name} is not escaped as it should be`);
    }
  };
  const [language] = /^[a-z]{2}/.exec(read('locale')) ?? ['en'];
  const texts = messagesIn(language);
  const isStudent = ({ contactId }: { contactId: string }) =>
    contactId === c.req.query('partner_user_id');
  const { amount, currency } = referralBonusIn(c.get('db').students.find(isStudent)?.countryCode);
  // Uses the same number format as the app, which shows the amount above this page.
  const bonus = `${amount.toLocaleString(language, { minimumFractionDigits: 2 })} ${currency}`;
  const friendsPage = `${urlOf(c, 'learn')}/signup/${encodeURIComponent(language)}`;
  return c.html(
    invitationPage({
      language,
      heading: texts['referralPage.title'].replace('${name}', read('firstName')),
      text: raw(texts['referralPage.text'].replace('${amount}', bonus)),
      link: texts['referralPage.send'],
      href: `mailto:?subject=Talkvane&body=${encodeURIComponent(`${friendsPage}\n\n${read('firstName')} ${read('lastName')}`)}`,
      image: '/commons/resources/images/friends.jpg',
    }),
  );
});

/** Ignores the level in the file's name, because the study plans are the same for all levels. */
lessons.get(
  '/study-plans/:guide{VT_[1-8]_(EN|ES|PT|TR)_(Moderate|Frequent)_Study_Plan\\.pdf}',
  (c) => {
    const [, , language, plan] = c.req.param('guide').split('_');
    return sendMedia(c, `study-plans/${plan}_${language}.pdf`);
  },
);

lessons.get('*', (c) => sendMedia(c, `lessons${c.req.path}`));
