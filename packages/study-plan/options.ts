import { atom } from 'jotai';
import { BicycleIcon, CarIcon } from '@talkvane/components';
import { StudyPlanType } from '@talkvane/shared-types';

/** The translation keys of a goal's name, such as "Live classes", and of its amount, such as "3". */
export type StudyPlanGoal = { label: string; quantity: string };

export type StudyPlanOption = {
  title: string;
  value: StudyPlanType;
  goals: StudyPlanGoal[];
  icon: typeof CarIcon;
  recommended: boolean;
};

const goals = (liveClasses: string, lessons: string, practice: string): StudyPlanGoal[] => [
  { label: 'studyplan.card.liveclass', quantity: liveClasses },
  { label: 'studyplan.card.lessons', quantity: lessons },
  { label: 'studyplan.card.minutesofpractice', quantity: practice },
];

export const STUDY_PLAN_OPTIONS: StudyPlanOption[] = [
  {
    value: StudyPlanType.MODERATE,
    title: 'studyplan.card.moderate.title',
    goals: goals(
      'studyplan.moderate.liveclasses',
      'studyplan.moderate.units',
      'studyplan.moderate.practices',
    ),
    icon: BicycleIcon,
    recommended: false,
  },
  {
    value: StudyPlanType.FREQUENT,
    title: 'studyplan.card.frequent.title',
    goals: goals(
      'studyplan.frequent.liveclasses',
      'studyplan.frequent.units',
      'studyplan.frequent.practices',
    ),
    icon: CarIcon,
    recommended: true,
  },
];

/** An atom, so that the plan is still selected when the student returns to the selection page. */
export const selectedStudyPlanAtom = atom<StudyPlanType | undefined>(undefined);
