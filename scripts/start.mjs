import { build, followSchoolPort, installPackages, run } from './setup.mjs';

await followSchoolPort();
installPackages();
build('web');
run(process.execPath, ['--import', 'tsx', 'school/main.ts']);
