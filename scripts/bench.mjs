import { build, findChromium, installPackages, run } from './setup.mjs';

// Always the local school, whatever school a `.env` names.
process.env.EXPO_NO_DOTENV = '1';
installPackages();
const browser = findChromium();
for (const what of ['web', 'control', 'gallery', 'android']) build(what);
run('node', ['--import', 'tsx', 'bench/measure.ts'], { CHROMIUM_PATH: browser });
