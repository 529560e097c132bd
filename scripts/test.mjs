import { build, findChromium, installPackages, run } from './setup.mjs';

// Always the local school, whatever school a `.env` names.
process.env.EXPO_NO_DOTENV = '1';
installPackages();
const browser = findChromium();
run('npx', ['jest']);
build('web');
build('gallery');
run('node', ['--import', 'tsx', 'scripts/scenarios.mjs'], { CHROMIUM_PATH: browser });
