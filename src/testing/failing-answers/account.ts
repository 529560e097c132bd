import type { School } from '../../../school/school';
import {
  InitialCheckRoute,
  PlacementExamRoute,
  ProfileRoute,
  TabRoute,
} from '../../navigation/routes';
import { all, open, press, write, type Line } from './visit';

const offerFreeAccess = ({ world }: School) => {
  world.prod.device.remoteValues.lfaProductId = 'free-day-adult';
};
const studentNamed = ({ world }: School, name: string) =>
  world.prod.students.find(({ username }) => username === name)!;
const profile = open([TabRoute.PROFILE_STACK, ProfileRoute.PROFILE]);

/** How students come, settle in, and leave. */
export const account: Record<string, Line> = {
  "a newcomer's phone number": {
    as: null,
    prepare: offerFreeAccess,
    reach: all(press(/Start for free|TRY US FREE/), press("Let's go")),
    step: write('Phone number', '2025550143'),
    works: 'Digit 1',
  },
  'the study plan': {
    as: 'nuno',
    reach: all(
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
      studentNamed(school, 'maria').picture = undefined;
    },
    reach: profile,
    step: all(press('Change your profile picture'), press('Choose a photo')),
    works: (school) => !!studentNamed(school, 'maria').picture,
  },
  'deleting the account': {
    as: 'ana',
    prepare: (school) => {
      offerFreeAccess(school);
      studentNamed(school, 'ana').enforcePlatformTour = false;
    },
    reach: all(profile, press(/^Delete my account/), press('Delete my account')),
    step: press('Delete my account'),
    works: "We've received your request",
  },
};
