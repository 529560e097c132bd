import { build, followSchoolPort, installPackages, run } from './setup.mjs';

installPackages();
followSchoolPort();
build('web');
run('npx', ['tsx', 'school/main.ts']);
