import { convertArrayToDate } from '@talkvane/utils';

export const LiveClassStatusType = {
  /** These two exist on the device only, while the student signs up. */
  SIGNUP_CONFIRM: 'SIGNUP_CONFIRM',
  SIGNUP_LESSON_SELECTION: 'SIGNUP_LESSON_SELECTION',
  LOCKED: 'LOCKED',
  /** The class is booked, and waits for its teacher. */
  SIGNED_UP: 'SIGNED_UP',
  READY: 'READY',
  JOINED: 'JOINED',
  COMPLETE: 'COMPLETE',
} as const;
export type LiveClassStatusType = (typeof LiveClassStatusType)[keyof typeof LiveClassStatusType];

/** Where the student stands with all live classes together. */
export const LiveClassesStatus = {
  WAITING_FOR_CLASS: 'waiting-for-next-class',
  SIGNUP_AVAILABLE: 'signup-available',
  SIGNED_UP: 'signed-up',
  CLASS_READY: 'class-ready',
  JOINED: 'joined',
  /** The status of placeholder cards. */
  LOADING: 'loading',
} as const;
export type LiveClassesStatus = (typeof LiveClassesStatus)[keyof typeof LiveClassesStatus];

/** The kinds of class, in the order in which they are shown. */
export const LiveClassSubType = {
  CLASSIC: 'Classic Instruction',
  CASUAL: 'Casual Conversation',
  PRIVATE: 'Private Classes',
} as const;
export type LiveClassSubType = (typeof LiveClassSubType)[keyof typeof LiveClassSubType];

const PRIVATE_TYPE = 'Private Class';

type ClassWith<When> = {
  /** The class's id in the school's schedule. */
  id: number;
  courseId: number;
  title: string;
  description: string;
  img: string;
  type: string;
  subType?: string | null;
  liveClassStatus?: LiveClassStatusType | null;
  classBegin?: When;
  classEnd?: When;
  /** Both from the answer on: no clock of the device takes part, nor the nights in which clocks change. */
  msToClassBegin: number;
  msToClassEnd: number;
  classroomUrl?: string | null;
  documentLink?: string | null;
  /** The notification that reminds of the class. */
  reminderId?: number | null;
};
export type LiveClass = ClassWith<Date>;
/** A class as the school sends it: dates are lists of numbers, in New York's time. */
export type ServedLiveClass = ClassWith<number[] | null>;

/**
 * A time by the device's clock, whatever that shows; countdowns look at its full seconds. Never early:
 * just before a sign-up closes the school still tells of its classes, and not of the next ones.
 */
export const getEpochTimeFromMilliseconds = (ms: number, now = Date.now()) =>
  Math.ceil((now + ms) / 1000) * 1000;

const ranks: string[] = Object.values(LiveClassSubType);
const byRank = ({ subType: a }: LiveClass, { subType: b }: LiveClass) => {
  const [first, second] = [ranks.indexOf(a ?? ''), ranks.indexOf(b ?? '')];
  return first < 0 || second < 0 ? 0 : first - second;
};

const booked: unknown[] = [
  LiveClassStatusType.SIGNED_UP,
  LiveClassStatusType.READY,
  LiveClassStatusType.JOINED,
];
/** Whether the school keeps a place in the class for the student. */
export const isBooked = ({ liveClassStatus }: LiveClass) => booked.includes(liveClassStatus);

/** No class is over before it has begun, whatever stands for its end. */
const isOver = ({ msToClassBegin, msToClassEnd }: LiveClass, msSinceAnswer = 0) =>
  Math.max(msToClassBegin, msToClassEnd) <= msSinceAnswer;

/**
 * One class of each kind, a later one's before an earlier one's, but the student's own before one that
 * is still free. The time is the begin of the class that lies furthest ahead, also when another took its
 * place.
 */
export const combineLiveClassesByType = (
  lists: ServedLiveClass[][] | undefined,
  now = Date.now(),
) => {
  if (!lists?.length) return { liveClasses: [], msToClassBegin: 0 };
  const kept = new Map<ServedLiveClass['subType'], LiveClass>();
  let furthest = 0;
  for (const served of lists.flat()) {
    furthest = Math.max(furthest, served.msToClassBegin || 0);
    const liveClass = {
      ...served,
      classBegin: convertArrayToDate(served.classBegin),
      classEnd: convertArrayToDate(served.classEnd),
    };
    const held = kept.get(served.subType);
    const isHeldOwn = !!held && isBooked(held) && !isOver(held);
    if (!isHeldOwn || isBooked(liveClass)) kept.set(served.subType, liveClass);
  }
  return {
    liveClasses: [...kept.values()].sort(byRank),
    msToClassBegin: getEpochTimeFromMilliseconds(furthest, now),
  };
};

export const splitPrivateAndGroupClasses = (list: LiveClass[] | null | undefined) => ({
  groupClasses: (list ?? []).filter(({ type }) => type !== PRIVATE_TYPE),
  privateClasses: (list ?? []).filter(({ type }) => type === PRIVATE_TYPE),
});

/** The steps that a student takes with a class, from the sign-up to its meeting. */
export type ClassStep = Exclude<LiveClassStatusType, 'LOCKED' | 'COMPLETE'>;
const steps = [
  ...booked,
  LiveClassStatusType.SIGNUP_LESSON_SELECTION,
  LiveClassStatusType.SIGNUP_CONFIRM,
];
export const isClassStep = (status: unknown): status is ClassStep => steps.includes(status);

export const isSomeClassOnStatus = (
  list: LiveClass[] | null | undefined,
  status: LiveClassStatusType,
) => list?.some(({ liveClassStatus }) => liveClassStatus === status);

/** Whether a class that the student has a place in is over by now. */
export const holdsEndedClass = (list: LiveClass[] | null, msSinceAnswer: number) =>
  !!list?.some((liveClass) => isBooked(liveClass) && isOver(liveClass, msSinceAnswer));

export const updateLiveClassesStatus = (
  list: LiveClass[] | null | undefined,
  id: number,
  status: LiveClassStatusType | null,
) =>
  list?.map((liveClass) =>
    liveClass.id === id ? { ...liveClass, liveClassStatus: status } : liveClass,
  ) ?? null;
