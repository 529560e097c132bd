/** Not needed: in browsers, TanStack Query itself listens for connection changes. */
export const watchConnection = undefined;

/** Whether the connection is good enough to preload code that the student may never need. */
export const canPreload = () => {
  const { connection } = navigator as { connection?: { saveData: boolean; effectiveType: string } };
  return !connection || (!connection.saveData && connection.effectiveType === '4g');
};
