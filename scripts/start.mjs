import { build, installPackages, run } from './setup.mjs';

installPackages();
build('web');
run('npx', ['tsx', 'school/main.ts']);
