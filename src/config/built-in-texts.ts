import { textsInLanguage } from '@talkvane/platform';

const texts = Object.assign(
  {},
  require('../../school/messages/age-ranges.json'),
  require('../../school/messages/app.json'),
  require('../../school/messages/chat.json'),
  require('../../school/messages/class-onboarding.json'),
  require('../../school/messages/composites.json'),
  require('../../school/messages/countries.json'),
  require('../../school/messages/exams.json'),
  require('../../school/messages/game.json'),
  require('../../school/messages/home.json'),
  require('../../school/messages/kit.json'),
  require('../../school/messages/lesson-player.json'),
  require('../../school/messages/lesson-player-dialogs.json'),
  require('../../school/messages/lessons.json'),
  require('../../school/messages/live-classes.json'),
  require('../../school/messages/login.json'),
  require('../../school/messages/my-coach.json'),
  require('../../school/messages/notifications.json'),
  require('../../school/messages/platform-tour.json'),
  require('../../school/messages/private-class-tracks.json'),
  require('../../school/messages/private-classes.json'),
  require('../../school/messages/profile.json'),
  require('../../school/messages/progress.json'),
  require('../../school/messages/recorder.json'),
  require('../../school/messages/referral.json'),
  require('../../school/messages/shell.json'),
  require('../../school/messages/signup.json'),
  require('../../school/messages/study-plan.json'),
  require('../../school/messages/tools.json'),
  require('../../school/messages/unit-index.json'),
);

/**
 * Translations that are built into the app, in case the first visit can't load the school's translations. They
 * are the local school's texts without its links, which only work on a developer's computer.
 */
export const builtInTexts = (language: string) => textsInLanguage(texts, language);
