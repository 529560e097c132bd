/** Starts each request once those before it have ended, well or badly. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(request: () => Promise<T>): Promise<T> => {
    const result = last.then(request);
    last = result.catch(() => {});
    return result;
  };
};
