type Duration = number | string | undefined;

/** The first part starts before 0, so that it is already highlighted at position 0. */
const BEFORE_THE_START = -2000;

const toNumber = (duration: Duration) =>
  typeof duration === 'string' && !duration.trim() ? NaN : Number(duration);

/** The start time of each part within the sound. The last part has no end. */
export const partBoundaries = (durations: Duration[]) => {
  const boundaries = [BEFORE_THE_START];
  durations.slice(0, -1).forEach((duration, part) => {
    boundaries.push(boundaries[part] + toNumber(duration));
  });
  return boundaries;
};

/** The index of the part that is being spoken, or -1. A single part is never highlighted. */
export const litPart = (boundaries: number[], position: number | undefined, parts: number) => {
  if (position === undefined || parts === 1) return -1;
  return boundaries.findIndex(
    (start, part) =>
      position > start && (part === boundaries.length - 1 || position < boundaries[part + 1]),
  );
};

/** The highlighted part includes the spaces around it, so that the text doesn't move. */
export const textRuns = (texts: (string | undefined)[], lit: number) =>
  Array.from(texts, (text = '', part) => {
    const before = part === lit && part > 0 ? ' ' : '';
    const after = part + 1 === lit ? '' : ' ';
    return `${before}${`${text}`.trim()}${after}`;
  });
