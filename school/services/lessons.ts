import { sendMedia } from '../files';
import { invitationPage } from '../pages/invitation';
import { messagesIn } from '../messages';
import { addressOf, refusal, service } from '../service';

/** Lesson media and other still content: the files of `media/lessons`, under the same paths. */
export const lessons = service('bearer', ['*']);

/** Where students refer friends. What the address tells about the student is escaped twice. */
lessons.get('/production/private-classes/assets/extole.html', (c) => {
  const read = (name: string) => {
    try {
      return decodeURIComponent(c.req.query(name) ?? '');
    } catch {
      throw refusal(400, `${name} is not escaped as it should be`);
    }
  };
  const language = read('locale').split('_')[0] || 'en';
  const texts = messagesIn(language);
  const friendsPage = `${addressOf(c, 'learn')}/signup/${encodeURIComponent(language)}`;
  return c.html(
    invitationPage({
      language,
      heading: texts['home.referralProgram.shortMessage'],
      line: `${read('firstName')} ${read('lastName')}`,
      link: texts['home.referralProgram.action'],
      href: `mailto:?subject=Talkvane&body=${encodeURIComponent(friendsPage)}`,
    }),
  );
});

/** The plans are the same on every level. */
lessons.get(
  '/study-plans/:guide{VT_[1-8]_(EN|ES|PT|TR)_(Moderate|Frequent)_Study_Plan\\.pdf}',
  (c) => {
    const [, , language, plan] = c.req.param('guide').split('_');
    return sendMedia(c, `study-plans/${plan}_${language}.pdf`);
  },
);

lessons.get('*', (c) => sendMedia(c, `lessons${c.req.path}`));
