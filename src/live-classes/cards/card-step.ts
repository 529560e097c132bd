import { LiveClassesStatus, LiveClassStatusType, type LiveClass } from '../data/live-class';

/** A class's own status; without one it is locked while another asks to be confirmed. */
export const itemStatusOf = ({ liveClassStatus }: LiveClass, hasConfirmationSignup: boolean) =>
  liveClassStatus || (hasConfirmationSignup ? LiveClassStatusType.LOCKED : undefined);

/** What a class's card is for, at a moment. */
export type CardStep =
  /** The student has had this class. */
  | 'complete'
  | 'rejoin'
  | 'join'
  | 'teacher'
  /** Another class has the student. */
  | 'taken'
  | 'loading'
  | 'waiting'
  | 'confirm'
  /** Another class waits for the student's confirmation. */
  | 'locked'
  | 'signup';

const own: Partial<Record<LiveClassesStatus, [LiveClassStatusType, CardStep]>> = {
  [LiveClassesStatus.JOINED]: [LiveClassStatusType.JOINED, 'rejoin'],
  [LiveClassesStatus.CLASS_READY]: [LiveClassStatusType.READY, 'join'],
  [LiveClassesStatus.SIGNED_UP]: [LiveClassStatusType.SIGNED_UP, 'teacher'],
};

/** The step that follows from the status of all classes together and of the card's own. */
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
/** Nothing can be done about the class now. */
export const isOver = (step: CardStep) => ['complete', 'locked', 'taken'].includes(step);

/**
 * Which of a row's cards has the student's next step: the class that waits for them, or else the
 * first that they can still take. None while one asks to be confirmed: it stays under the finger.
 */
export const nextCard = (steps: CardStep[]) => {
  if (steps.includes('confirm')) return undefined;
  const next = steps.findIndex(isUnderWay);
  return Math.max(0, next >= 0 ? next : steps.findIndex((step) => !isOver(step)));
};
