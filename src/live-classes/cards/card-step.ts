import { LiveClassesStatus, LiveClassStatusType, type LiveClass } from '../data/live-class';

/**
 * The class's own status. A class without a status is locked while the student confirms the sign-up for another
 * class.
 */
export const itemStatusOf = ({ liveClassStatus }: LiveClass, hasConfirmationSignup: boolean) =>
  liveClassStatus || (hasConfirmationSignup ? LiveClassStatusType.LOCKED : undefined);

/** The step that a class's card currently offers. */
export type CardStep =
  /** The student has already taken this class. */
  | 'complete'
  | 'rejoin'
  | 'join'
  | 'teacher'
  /** This class can't be booked, because the student has booked another one. */
  | 'taken'
  | 'loading'
  | 'waiting'
  | 'confirm'
  /** The student is confirming the sign-up for a different class. */
  | 'locked'
  | 'signup';

const own: Partial<Record<LiveClassesStatus, [LiveClassStatusType, CardStep]>> = {
  [LiveClassesStatus.JOINED]: [LiveClassStatusType.JOINED, 'rejoin'],
  [LiveClassesStatus.CLASS_READY]: [LiveClassStatusType.READY, 'join'],
  [LiveClassesStatus.SIGNED_UP]: [LiveClassStatusType.SIGNED_UP, 'teacher'],
};

/** Derives the step from the overall status of all classes and the class's own status. */
export const cardStep = (
  status: LiveClassesStatus | undefined,
  itemStatus: LiveClassStatusType | null | undefined,
): CardStep => {
  if (itemStatus === LiveClassStatusType.COMPLETE) return 'complete';
  if (status === LiveClassesStatus.LOADING) return 'loading';
  const [wanted, step] = (status && own[status]) ?? [];
  if (step) return itemStatus === wanted ? step : 'taken';
  if (status !== LiveClassesStatus.SIGNUP_AVAILABLE) return 'waiting';
  if (itemStatus === LiveClassStatusType.SIGNUP_CONFIRM) return 'confirm';
  return itemStatus === LiveClassStatusType.LOCKED ? 'locked' : 'signup';
};

const isUnderWay = (step: CardStep) => ['rejoin', 'join', 'teacher'].includes(step);
/** Whether the card offers no action at the moment. */
export const isOver = (step: CardStep) => ['complete', 'locked', 'taken'].includes(step);

/**
 * Index of the card to which the row scrolls: the booked class, otherwise the first one that the student can
 * still take. `undefined` while the student confirms a sign-up, because the row must not scroll then.
 */
export const nextCard = (steps: CardStep[]) => {
  if (steps.includes('confirm')) return undefined;
  const next = steps.findIndex(isUnderWay);
  return Math.max(0, next >= 0 ? next : steps.findIndex((step) => !isOver(step)));
};
