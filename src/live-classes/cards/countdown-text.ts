export const leftFillNum = (value: number, width: number) => `${value}`.padStart(width, '0');

/** Returns the minutes and the seconds as texts, such as "02" and "05". Minutes can exceed 99. */
export const minutesAndSeconds = (totalSeconds: number) =>
  [Math.floor(totalSeconds / 60), totalSeconds % 60].map((part) => leftFillNum(part, 2));
