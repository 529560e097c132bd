import { build, configureSchoolPort, installPackages, run } from './setup.mjs';

await configureSchoolPort();
installPackages();
build('web');
run('node', ['--import', 'tsx', 'school/main.ts']);
