/** In browsers the query library listens for itself. */
export const watchConnection = undefined;

/** Whether the line has room for code that the student may never open. */
export const mayFetchAhead = () => {
  const { connection } = navigator as { connection?: { saveData: boolean; effectiveType: string } };
  return !connection || (!connection.saveData && connection.effectiveType === '4g');
};
