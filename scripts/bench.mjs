import { build, findChromium, installPackages, run } from './setup.mjs';

installPackages();
const browser = findChromium();
for (const what of ['web', 'control', 'gallery']) build(what);
run('node', ['--import', 'tsx', 'bench/measure.ts'], { CHROMIUM_PATH: browser });
