import { screen, waitFor } from '@testing-library/react-native';
import type { School } from '../../../school/school';
import {
  InitialCheckRoute,
  PlacementExamRoute,
  ProfileRoute,
  TabRoute,
} from '../../navigation/routes';
import { testLines } from './table';
import {
  open,
  pickOption,
  press,
  runWithFailures,
  see,
  sequence,
  studentNamed,
  write,
  type Line,
  type Step,
} from './visit';

const offerFreeAccess = ({ db }: School) => {
  db.prod.device.remoteValues.lfaProductId = 'free-day-adult';
};
const newcomer: Partial<Line> = { as: null, prepare: offerFreeAccess };
const NUMBER = '2025550143';

const goToPhone = sequence(
  press(/Start for free|TRY US FREE/),
  press("Let's go"),
  see(/^\+1 \(United States/),
);
const goToCode = sequence(goToPhone, write('Phone number', NUMBER));
const enterCode: Step = async (app) => {
  await write('Digit 1', '')(app);
  await write('Digit 1', app.school.db.prod.phoneCodes.get(`+1${NUMBER}`)!.code)(app);
};
const NO_CODE = /^We couldn't confirm that code/;
const selectOption = (label: string, choice: RegExp) =>
  sequence(press(new RegExp(`^${label}`)), pickOption(choice), press('OK'));
const goToAccount = sequence(
  goToCode,
  enterCode,
  write('First name', 'Ada'),
  write('Last name', 'Stone'),
  selectOption('Your age', /25-34/),
  press('Continue'),
  write('Email', 'ada@mail.example'),
  write('Choose a password', 'abcdef1'),
  write('The password again', 'abcdef1'),
  press(/^I agree/),
);
const goToLevels = sequence(goToAccount, press('Continue'), press(/new to English/));
const AGES = ['age-range'];
const refetchAges: Step = async ({ queryClient }) => {
  void queryClient.resetQueries({ queryKey: AGES });
};
const seeAges: Step = ({ queryClient }) =>
  waitFor(() => expect(queryClient.getQueryData(AGES)).toBeDefined(), { timeout: 25_000 });
const newcomers = ({ db }: School) =>
  db.prod.students.filter(({ email }) => email === 'ada@mail.example');

const profile = open([TabRoute.PROFILE_STACK, ProfileRoute.PROFILE]);

const newAccount: Line = {
  ...newcomer,
  reach: goToAccount,
  step: press('Continue'),
  works: /new to English/,
  countEffects: (school) => newcomers(school).length,
};

const deletion: Line = {
  as: 'ana',
  prepare: (school) => {
    offerFreeAccess(school);
    studentNamed(school, 'ana').enforcePlatformTour = false;
  },
  reach: sequence(profile, press(/^Delete my account/), press('Delete my account')),
  step: press('Delete my account'),
  works: "We've received your request",
  // Counts the deletion requests. A second one means that the app showed an error for an accepted deletion.
  countEffects: ({ requests }) =>
    requests.filter(({ method, path }) => method === 'POST' && path.includes('person-removal'))
      .length,
};

testLines(
  {
    "the countries of newcomers' phones": {
      ...newcomer,
      reach: press(/Start for free|TRY US FREE/),
      step: press("Let's go"),
      works: /^\+1 \(United States/,
    },
    "a newcomer's phone number": {
      ...newcomer,
      reach: goToPhone,
      step: write('Phone number', NUMBER),
      works: 'Digit 1',
    },
    "the code of the newcomer's phone": {
      ...newcomer,
      reach: goToCode,
      errorText: NO_CODE,
      step: enterCode,
      // Waits until the app has cleared the rejected verification code, which takes three seconds.
      again: sequence(
        () =>
          waitFor(() => expect(screen.queryByText(NO_CODE)).not.toBeOnTheScreen(), {
            timeout: 5000,
          }),
        enterCode,
      ),
      works: 'First name',
    },
    'another code': {
      ...newcomer,
      reach: sequence(goToCode, see('Digit 1')),
      step: press('Send it again'),
      works: ({ requests }) =>
        requests.filter(({ path, method }) => method === 'POST' && /verifications/.test(path))
          .length > 1,
    },
    'the ages of newcomers': {
      ...newcomer,
      reach: sequence(goToCode, enterCode, see('First name')),
      silentRequests: /^/,
      step: refetchAges,
      // The app refetches the age ranges automatically, so the student only has to wait.
      again: sequence(seeAges, selectOption('Your age', /25-34/)),
      works: /25-34/,
    },
    "a newcomer's account": {
      ...newAccount,
      // The server may have created the account although the app got no valid response. The student then only
      // waits until their private classes are available, which the app checks every 20 seconds.
      again: async (app) => {
        if (!newcomers(app.school).length) return press('Continue')(app);
        await waitFor(() => screen.getByText(/new to English/), { timeout: 25_000 });
      },
      // `HEAD` requests check for the student's classes. If they keep failing, the app continues without an
      // error.
      silentRequests: /^HEAD/,
    },
    "a newcomer's level": {
      ...newcomer,
      reach: goToLevels,
      step: press('Continue'),
      works: 'Open my school',
    },
    'the numbers to call for help': {
      as: null,
      // If the phone numbers fail to load, the screen shows a default number instead of an error.
      silentRequests: /^/,
      step: press('Help'),
      works: 'Select your country',
    },
    'the study plan': {
      as: 'nuno',
      reach: sequence(
        open([
          InitialCheckRoute.PLACEMENT_EXAM_STACK,
          PlacementExamRoute.STUDY_PLAN_SELECTION_SCREEN,
        ]),
        press(/Frequent/),
        press('Continue'),
      ),
      step: press('Start with this plan'),
      works: (school) => studentNamed(school, 'nuno').studyPlanType === 'FREQUENT',
    },
    'a profile picture': {
      prepare: (school) => {
        studentNamed(school, 'maria').profileImage = undefined;
      },
      reach: profile,
      step: sequence(press('Change your profile picture'), press('Choose a photo')),
      works: (school) => !!studentNamed(school, 'maria').profileImage,
    },
    'deleting the account': deletion,
  },
  ['no response'],
);

test.each([
  ['the response', /activations/],
  ['every response from then on', /activations|sso-tokens/],
])(
  'a new student reaches the choice of a level although %s is lost',
  (_, only) => runWithFailures(newAccount, { name: 'a lost response', only }),
  60_000,
);

test(
  'an accepted account deletion is confirmed even if its response is lost',
  () =>
    runWithFailures(deletion, {
      name: 'a lost response',
      only: /^POST.*person-removal/,
    }),
  60_000,
);
