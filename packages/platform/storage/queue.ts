/** Returns a function that runs requests one after the other. A failed request doesn't stop the next ones. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(request: () => Promise<T>): Promise<T> => {
    const result = last.then(request);
    last = result.catch(() => {});
    return result;
  };
};
