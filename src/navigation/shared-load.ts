/**
 * Code that is asked for from two places. They share one request: a second one, made while the
 * first is on its way, can find the code without what it is built on.
 */
export const sharedLoad = <Code>(load: () => Promise<Code>) => {
  let running: Promise<Code> | undefined;
  return () => {
    running ??= load().catch((error) => {
      running = undefined;
      throw error;
    });
    return running;
  };
};
