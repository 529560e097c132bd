import { build, followSchoolPort, installPackages, run } from './setup.mjs';

await followSchoolPort();
installPackages();
build('web');
run('node', ['--import', 'tsx', 'school/main.ts']);
