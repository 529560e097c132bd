import { textsOf } from '@talkvane/platform';
import ageRanges from '../../school/messages/age-ranges.json';
import app from '../../school/messages/app.json';
import chat from '../../school/messages/chat.json';
import classOnboarding from '../../school/messages/class-onboarding.json';
import composites from '../../school/messages/composites.json';
import countries from '../../school/messages/countries.json';
import exams from '../../school/messages/exams.json';
import game from '../../school/messages/game.json';
import home from '../../school/messages/home.json';
import kit from '../../school/messages/kit.json';
import lessonPlayer from '../../school/messages/lesson-player.json';
import lessonPlayerDialogs from '../../school/messages/lesson-player-dialogs.json';
import lessons from '../../school/messages/lessons.json';
import liveClasses from '../../school/messages/live-classes.json';
import login from '../../school/messages/login.json';
import myCoach from '../../school/messages/my-coach.json';
import notifications from '../../school/messages/notifications.json';
import platformTour from '../../school/messages/platform-tour.json';
import privateClassTracks from '../../school/messages/private-class-tracks.json';
import privateClasses from '../../school/messages/private-classes.json';
import profile from '../../school/messages/profile.json';
import progress from '../../school/messages/progress.json';
import recorder from '../../school/messages/recorder.json';
import referral from '../../school/messages/referral.json';
import shell from '../../school/messages/shell.json';
import signup from '../../school/messages/signup.json';
import studyPlan from '../../school/messages/study-plan.json';
import tools from '../../school/messages/tools.json';
import unitIndex from '../../school/messages/unit-index.json';

const texts = {
  ...ageRanges,
  ...app,
  ...chat,
  ...classOnboarding,
  ...composites,
  ...countries,
  ...exams,
  ...game,
  ...home,
  ...kit,
  ...lessonPlayer,
  ...lessonPlayerDialogs,
  ...lessons,
  ...liveClasses,
  ...login,
  ...myCoach,
  ...notifications,
  ...platformTour,
  ...privateClassTracks,
  ...privateClasses,
  ...profile,
  ...progress,
  ...recorder,
  ...referral,
  ...shell,
  ...signup,
  ...studyPlan,
  ...tools,
  ...unitIndex,
};

/** What a build takes along for students whose first visit meets a school without texts. */
export const builtInTexts = (language: string) => textsOf(texts, language);
