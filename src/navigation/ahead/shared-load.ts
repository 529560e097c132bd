import type { ComponentType } from 'react';

/**
 * A screen's code that is asked for from two places. They share one request: a second one, made
 * while the first is on its way, can find the code without what it is built on. `loaded` gives what
 * has arrived, so that it can be drawn at once.
 */
export const sharedLoad = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let running: Promise<ComponentType<Props>> | undefined;
  let screen: ComponentType<Props> | undefined;
  const run = async () => {
    try {
      return (screen = await load());
    } catch (error) {
      running = undefined;
      throw error;
    }
  };
  return Object.assign(() => (running ??= run()), { loaded: () => screen });
};
