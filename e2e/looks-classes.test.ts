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
    mayBeCut: /cut: Maria Lopez/,
  }),
  'kinds of live class': asMaria(['Tab', 'HomeStack', 'Home'], {
    given: ({ world }) =>
      world.prod.students.forEach((student) =>
        Object.assign(student, { lcOnboardingTaken: false, bilingualEnabled: false }),
      ),
    then: ({ press }) => press('vtapp.lconboarding.cta'),
    mayBeCut: /cut: Maria Lopez/,
  }),
  'invitation to the tour': asMaria(['Tab', 'HomeStack', 'Home'], {
    isForTexts: true,
    given: ({ world }) =>
      world.prod.students.forEach((student) => (student.enforcePlatformTour = true)),
    then: ({ page }) =>
      page
        .getByRole('button')
        .filter({ has: page.getByRole('heading', { level: 3 }) })
        .first()
        .click(),
    mayBeCut: /cut: Maria Lopez/,
  }),
  'private classes': asMaria(['PrivateClasses', 'PrivateClassHome'], {
    // Arrows bring the cards of its rows into view.
    mayBeCut: /^cut: /,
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
    // Companies have names of any length.
    mayBeCut: /Northwind Foods/,
    then: ({ press }) => press('vtapp.myCoach.bookClass'),
  }),

  chat: asMaria(['ChatBot']),
  'leaving the chat': asMaria(['ChatBot'], { then: ({ press }) => press('vtapp.shell.back') }),
  'rating of an answer': {
    // In a low window the form takes the message's place; a press beside it closes both.
    mayBeCut: /^outside: the control/,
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
    isForTexts: true,
    as: 'linh',
    at: ['ChatBot'],
    given: ({ plan }) => plan({ service: 'ai', path: '/chat/text', method: 'POST', status: 429 }),
    then: async ({ page, press, say }) => {
      await page.getByPlaceholder(say('vtapp.chatbot.chatinput.placeholder')).fill('Hello!');
      await press('vtapp.chatbot.chatinput.send');
      await page.getByText(say('vtapp.chatbot.runOutInteraction')).first().waitFor();
    },
  },
  'first chat': {
    as: 'linh',
    at: ['ChatBot'],
    given: ({ world }) =>
      world.prod.students.forEach((student) => (student.hasSeenCopilotOnboarding = false)),
  },
});
