import { readdirSync } from 'node:fs';
import { build, findChromium, installPackages, run } from './setup.mjs';

installPackages();
const browser = findChromium();
run('npx', ['jest']);
build('web');
build('gallery');
const scenarios = readdirSync('e2e').filter((name) => name.endsWith('.test.ts'));
run(
  'node',
  ['--import', 'tsx', '--test', '--test-concurrency=4', ...scenarios.map((name) => `e2e/${name}`)],
  { CHROMIUM_PATH: browser },
);
