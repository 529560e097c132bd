import { build, findChromium, installPackages, run } from './setup.mjs';

installPackages();
const browser = findChromium();
run('npx', ['jest']);
build('web');
build('gallery');
run('node', ['--import', 'tsx', 'scripts/scenarios.mjs'], { CHROMIUM_PATH: browser });
