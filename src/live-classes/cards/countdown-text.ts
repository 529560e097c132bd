export const leftFillNum = (value: number, width: number) => `${value}`.padStart(width, '0');

/** "02" and "05"; minutes go on after 99. */
export const minutesAndSeconds = (totalSeconds: number) =>
  [Math.floor(totalSeconds / 60), totalSeconds % 60].map((part) => leftFillNum(part, 2));
