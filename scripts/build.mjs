import { build } from './setup.mjs';

for (const what of process.argv.slice(2)) build(what);
