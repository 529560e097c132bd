/** Browsers read an alert or a status by themselves when it appears. */
export const useAnnounced = () => {};
