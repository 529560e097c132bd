import { LiveClassesStatus, LiveClassStatusType } from '../data/live-class';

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
