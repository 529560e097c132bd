import { convertArrayToDate, dateArrayToDate, uniqueList } from '@talkvane/utils';
import type { ServedLiveClass } from '../data/live-class';
import type { LiveClassScheduleDay } from '../data/LiveClassDao';

/** A card with ten on each side. */
export const CARD_PLACE = 240;

export type ScheduleEntry = {
  id: string;
  /** The class; without one the entry is still loading. */
  liveClass?: ServedLiveClass;
  /** The date; only on the first entry of a day, above which it stands. */
  date?: Date;
};
export type ScheduleDay = { date?: Date; entries: ScheduleEntry[] };

/** A day alone is the same everywhere; with a time it is an instant, and may be another day here. */
const dayOf = (parts: number[] | null | undefined) =>
  parts?.length === 3 ? (dateArrayToDate(parts) ?? undefined) : convertArrayToDate(parts);

/** The days on which there are classes; the school gives a day's classes from the last to the first. */
export const scheduleDays = (served: LiveClassScheduleDay[]): ScheduleDay[] =>
  served
    .filter(({ liveclasses }) => liveclasses?.length)
    .map(({ date: parts, liveclasses }, day) => {
      const date = dayOf(parts);
      const entries = uniqueList(liveclasses!, 'courseId')
        .reverse()
        .map((liveClass, index) => ({
          id: `${day}-${liveClass.courseId}`,
          liveClass,
          date: index ? undefined : date,
        }));
      return { date, entries };
    });

/** The day whose name floats over the cards; the next one's comes just before its first card does. */
export const dayAt = (offset: number, counts: number[]) => {
  let end = 0;
  const passed = counts.findIndex((count) => (end += CARD_PLACE * count - 20) > offset);
  return passed < 0 ? counts.length : passed;
};

/** How far the name is pushed aside: it leaves with a day's last card, and is back for the next. */
export const labelShift = (counts: number[]) => {
  const points = [
    [-1, 1],
    [0, 0],
  ];
  let end = 0;
  for (const count of counts) {
    end += CARD_PLACE * count;
    points.push([end - CARD_PLACE, 0], [end, -CARD_PLACE], [end, 0]);
  }
  return {
    inputRange: points.map(([offset]) => offset),
    outputRange: points.map(([, shift]) => shift),
  };
};
