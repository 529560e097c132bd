const pad = (count: number) => `${Math.floor(count)}`.padStart(2, '0');

/** Formats a time as "01:05". */
export const formatMillisecondsToAudioTime = (time: number) =>
  `${pad(time / 60_000)}:${pad((time % 60_000) / 1000)}`;
