import { asMaria, asOmar, checkScreens, type Screen } from './looks';

type Step = NonNullable<Screen['then']>;

const chooseTourLanguage: Step = async ({ page, press }) => {
  await page.getByRole('radio').first().click();
  await press('button.continue');
};

const openSeries: Step = ({ press }) => press('pc_revamp.job-interview.name');

checkScreens({
  'platform tour': asMaria(['Tab', 'ProfileStack', 'PlatformTour'], { then: chooseTourLanguage }),
  'tour language': asMaria(['Tab', 'ProfileStack', 'PlatformTour'], {
    then: ({ page }) => page.getByRole('radio').first().waitFor(),
  }),
  'tour times': asMaria(['Tab', 'ProfileStack', 'PlatformTour'], {
    then: async (visit) => {
      await chooseTourLanguage(visit);
      await visit.press('onboarding.scheduleTour.scheduleTour');
      await visit.page.getByRole('dialog').getByRole('radio').first().click();
    },
  }),

  'classes of the week': asMaria(['Tab', 'HomeStack', 'Home'], {
    then: ({ press }) => press('studybundle.liveClasses.weeklyScheduleButton'),
    ignoredFaults: /cut: Maria Lopez/,
  }),
  'types of live classes': asMaria(['Tab', 'HomeStack', 'Home'], {
    prepare: ({ db }) =>
      db.prod.students.forEach((student) =>
        Object.assign(student, { lcOnboardingTaken: false, bilingualEnabled: false }),
      ),
    then: ({ press }) => press('vtapp.lconboarding.cta'),
    ignoredFaults: /cut: Maria Lopez/,
  }),
  'invitation to the tour': asMaria(['Tab', 'HomeStack', 'Home'], {
    onlyLargeTexts: true,
    prepare: ({ db }) =>
      db.prod.students.forEach((student) => (student.enforcePlatformTour = true)),
    then: ({ page }) =>
      page
        .getByRole('button')
        .filter({ has: page.getByRole('heading', { level: 3 }) })
        .first()
        .click(),
    ignoredFaults: /cut: Maria Lopez/,
  }),
  'private classes': asMaria(['PrivateClasses', 'PrivateClassHome'], {
    // The last visible card of a row is cut off, but an arrow scrolls to it.
    ignoredFaults: /^cut: /,
  }),
  'series of classes': asMaria(['PrivateClasses', 'PrivateClassHome'], {
    then: openSeries,
  }),
  'change of series': asMaria(['PrivateClasses', 'PrivateClassHome'], {
    then: async (visit) => {
      await openSeries(visit);
      await visit.press('vtrn.pc.buttons.enroll');
    },
  }),
  'private classes explained': asMaria(['PrivateClasses', 'PrivateClassTutorial']),
  'lessons of a series': asMaria(['Activities', 'PrivateClassesLessons']),
  'feedback on a private class': asMaria(['Activities', 'PrivateClassesLessons'], {
    then: ({ press }) => press('vtrn.pc.buttons.feedback'),
  }),
  'choice of teachers': asMaria(['LiveClasses', 'SetTeacherType']),
  coach: asOmar(['MyCoach', 'MyCoachScreen']),
  'coach booking': asOmar(['MyCoach', 'MyCoachScreen'], {
    // Company names can have any length, so they may be cut off.
    ignoredFaults: /Northwind Foods/,
    then: ({ press }) => press('vtapp.myCoach.bookClass'),
  }),

  chat: asMaria(['ChatBot']),
  'leaving the chat': asMaria(['ChatBot'], { then: ({ press }) => press('vtapp.shell.back') }),
  'rating of an answer': {
    // In a low window, the feedback form pushes the rated message and its buttons out of view. Students can
    // still close the form by a press beside it.
    ignoredFaults: /^outside: the control/,
    as: 'linh',
    at: ['ChatBot'],
    then: async ({ page, press, say }) => {
      await page.getByPlaceholder(say('vtapp.chatbot.chatinput.placeholder')).fill('Hello!');
      await press('vtapp.chatbot.chatinput.send');
      await press('vtapp.chatbot.feedback.open');
      await press('vtapp.chatbot.feedback.bad');
    },
  },
  'end of a day’s chat': {
    onlyLargeTexts: true,
    as: 'linh',
    at: ['ChatBot'],
    prepare: ({ plan }) => plan({ service: 'ai', path: '/chat/text', method: 'POST', status: 429 }),
    then: async ({ page, press, say }) => {
      await page.getByPlaceholder(say('vtapp.chatbot.chatinput.placeholder')).fill('Hello!');
      await press('vtapp.chatbot.chatinput.send');
      await page.getByText(say('vtapp.chatbot.runOutInteraction')).first().waitFor();
    },
  },
  'first chat': {
    as: 'linh',
    at: ['ChatBot'],
    prepare: ({ db }) =>
      db.prod.students.forEach((student) => (student.hasSeenCopilotOnboarding = false)),
  },
});
