import { AsyncResource } from 'node:async_hooks';
import { after, describe } from 'node:test';
import { isFirefox } from '../e2e/browser';
import '../e2e/desks';

const queue = `${process.env.SCENARIO_QUEUE}/${isFirefox ? 'firefox' : 'chromium'}`;
const next = async () => (await fetch(queue)).text();

/**
 * Runs one scenario file after another, so that they share a browser that has read the app's code.
 * Each is there before the last one ends, since Node closes up once nothing waits.
 */
const add = AsyncResource.bind((file: string) => {
  if (!file) return;
  describe(isFirefox ? `${file} in Firefox` : file, () => {
    require(`../e2e/${file}`);
    after(async () => add(await next()));
  });
});

void next().then(add);
