type Duration = number | string | undefined;

/** Each part is highlighted 2 seconds before it is spoken. The sound starts with the first part. */
const FIRST_PART_START = -2000;

const toNumber = (duration: Duration) =>
  typeof duration === 'string' && !duration.trim() ? NaN : Number(duration);

/** Returns the playback position at which each part's highlighting starts, in milliseconds. */
export const partBoundaries = (durations: Duration[]) => {
  const boundaries = [FIRST_PART_START];
  durations.slice(0, -1).forEach((duration, part) => {
    boundaries.push(boundaries[part] + toNumber(duration));
  });
  return boundaries;
};

/** The index of the part to highlight, or -1. A single part is never highlighted. */
export const findHighlightedPart = (
  boundaries: number[],
  position: number | undefined,
  parts: number,
) => {
  if (position === undefined || parts === 1) return -1;
  return boundaries.findIndex(
    (start, part) =>
      position > start && (part === boundaries.length - 1 || position < boundaries[part + 1]),
  );
};

/**
 * Trims the parts and puts a space character between them. The highlighted part includes the spaces before and
 * after it, so that its background covers them.
 */
export const textRuns = (texts: (string | undefined)[], highlighted: number) =>
  Array.from(texts, (text = '', part) => {
    const before = part === highlighted && part > 0 ? ' ' : '';
    const after = part + 1 === highlighted ? '' : ' ';
    return `${before}${`${text}`.trim()}${after}`;
  });
