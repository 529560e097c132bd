type Duration = number | string | undefined;

/** A text's first part is lit from the very start, however early the sound reports itself. */
const BEFORE_THE_START = -2000;

const toNumber = (duration: Duration) =>
  typeof duration === 'string' && !duration.trim() ? NaN : Number(duration);

/** Where each part begins on the way of its sound. The last part has no end. */
export const partBoundaries = (durations: Duration[]) => {
  const boundaries = [BEFORE_THE_START];
  durations.slice(0, -1).forEach((duration, part) => {
    boundaries.push(boundaries[part] + toNumber(duration));
  });
  return boundaries;
};

/** The part that is being spoken, or -1. A part alone needs no light. */
export const litPart = (boundaries: number[], position: number | undefined, parts: number) => {
  if (position === undefined || parts === 1) return -1;
  return boundaries.findIndex(
    (start, part) =>
      position > start && (part === boundaries.length - 1 || position < boundaries[part + 1]),
  );
};

/** The lit part takes the blanks round it along, so that the text stands still. */
export const textRuns = (texts: (string | undefined)[], lit: number) =>
  Array.from(texts, (text = '', part) => {
    const before = part === lit && part > 0 ? ' ' : '';
    const after = part + 1 === lit ? '' : ' ';
    return `${before}${`${text}`.trim()}${after}`;
  });
