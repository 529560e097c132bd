import type { School } from '../school/school';
import { button } from './harness';
import { asMaria, asOmar, checkScreens, type Screen } from './looks';

type Step = NonNullable<Screen['then']>;

/**
 * Matches message previews that are cut off, which is allowed in lists. Previews end like a sentence, but
 * labels don't.
 */
const PREVIEW = /cut: .*[.!?]["”]?$/;

const notificationOf = (
  as: string,
  notificationId: number,
  more: Partial<Screen> = {},
): Screen => ({
  as,
  at: ['Notification', 'NotificationSelector'],
  params: { notificationId },
  ...more,
});

/** Submits a text in the open tool, whose text field is the last one on the page. */
const typed =
  (text: string): Step =>
  async ({ page }) => {
    const field = page.getByRole('textbox').last();
    await field.fill(text);
    await field.press('Enter');
  };

const openFeedback: Step = ({ page }) => button(page, /To spend free time with someone/).click();

const offerDeletion = ({ db }: School) => {
  const ana = db.prod.students.find(({ username }) => username === 'ana')!;
  ana.enforcePlatformTour = false;
};

checkScreens({
  // Names in the game are limited to one line, so long ones are cut off.
  game: asMaria(['Tab', 'GamificationStack'], {
    ignoredFaults: /cut: \p{Lu}\p{L}+ \p{Lu}\p{L}+$/u,
  }),
  'game without a league': asOmar(['Tab', 'GamificationStack']),
  badge: asMaria(['Tab', 'GamificationStack'], {
    // The page shows this badge twice: as this week's badge, and in the collection.
    then: ({ page }) =>
      button(page, /Golden Compass/)
        .first()
        .click(),
  }),
  'game rules': asMaria(['GameRules']),
  award: { as: 'maria', at: ['ToastDetail'], params: { points: 40 } },

  objectives: asMaria(['Tab', 'ProgressStack', 'ProgressTabs', 'Progress']),
  feedback: asMaria(['Tab', 'ProgressStack', 'ProgressTabs', 'FeedbackList'], {
    ignoredFaults: PREVIEW,
  }),
  'no feedback': { as: 'linh', at: ['Tab', 'ProgressStack', 'ProgressTabs', 'FeedbackList'] },
  'feedback detail': asMaria(['Tab', 'ProgressStack', 'ProgressTabs', 'FeedbackList'], {
    then: async (visit) => {
      await openFeedback(visit);
      await visit.press('vtapp.feedback.notHelpful');
    },
  }),
  certificates: asMaria(['Tab', 'ProgressStack', 'ProgressTabs', 'Certificates']),
  certificate: asMaria(['Tab', 'ProgressStack', 'CertificateAction'], {
    params: { level: 1 },
    next: { 'copied link': ({ press }) => press('vtapp.certificates.copyLink') },
  }),

  tools: asMaria(['Tab', 'ToolBoxStack']),
  dictionary: asMaria(['Tools', 'Dictionary'], { then: typed('trip') }),
  'unknown word': asMaria(['Tools', 'Dictionary'], { then: typed('jorney') }),
  translator: asMaria(['Tools', 'Translator'], {
    then: async (visit) => {
      await typed('Good morning')(visit);
      await visit.press('footer.tools.translateButton');
    },
  }),
  'grammar guide': asMaria(['Tools', 'GrammarGuideStack']),
  'grammar topic': asMaria(['Tools', 'GrammarGuideStack'], {
    then: ({ page }) => button(page, /Present simple/).click(),
  }),
  writing: asMaria(['Tools', 'Writing'], {
    then: async (visit) => {
      await typed('I saw teh cat in a old house.')(visit);
      await visit.press('footer.tools.correct');
    },
  }),
  'test preparation': asMaria(['Tools', 'TestPrep']),

  notifications: asOmar(['Tab', 'Notifications'], { ignoredFaults: PREVIEW }),
  'no notifications': { as: 'emre', at: ['Tab', 'Notifications'] },
  notification: notificationOf('maria', 5002),
  'denied class': notificationOf('maria', 5006),
  'feedback notification': notificationOf('maria', 5007),
  'invitation to a test': notificationOf('maria', 5008),
  'badge notification': notificationOf('maria', 5009),
  'class survey': notificationOf('omar', 5062, {
    then: ({ page }) => page.getByRole('radio').first().click(),
  }),
  'class ready': notificationOf('linh', 5013),

  profile: asMaria(['Tab', 'ProfileStack', 'Profile']),
  'new picture': asMaria(['Tab', 'ProfileStack', 'Profile'], {
    then: ({ press }) => press('vtapp.profile.changePicture'),
  }),
  'edit profile': asMaria(['Tab', 'ProfileStack', 'EditProfile'], {
    next: { 'day of birth': ({ press }) => press('preferences.labels.birthDate') },
  }),
  'unsaved profile': asMaria(['Tab', 'ProfileStack', 'EditProfile'], {
    then: async ({ page, press }) => {
      await page.getByRole('textbox').first().fill('Marisa');
      await press('vtapp.shell.back');
      await page.getByRole('dialog').waitFor();
    },
  }),
  'new password': asMaria(['Tab', 'ProfileStack', 'ChangePassword']),
  'app feedback': asMaria(['Tab', 'ProfileStack', 'AppUserFeedback']),
  'question to a teacher': asMaria(['Tab', 'ProfileStack', 'AskATeacher']),
  'account deletion': { as: 'ana', prepare: offerDeletion, at: ['DeleteAccount'] },

  'account deleted': {
    as: 'ana',
    prepare: offerDeletion,
    at: ['DeleteAccount', 'SuccessDeleteAccount'],
  },
});
