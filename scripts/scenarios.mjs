import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';

const notes = 'node_modules/.cache/scenario-times.json';

/** How long each file took the last time. */
const known = existsSync(notes) ? JSON.parse(readFileSync(notes, 'utf8')) : {};
const weight = (file) => known[file] ?? statSync(file).size;

// What takes longest begins first, so that nothing is left to wait for alone.
const files = readdirSync('e2e')
  .filter((name) => name.endsWith('.test.ts'))
  .map((name) => resolve('e2e', name))
  .sort((a, b) => weight(b) - weight(a));

const times = {};
const note = ({ file, nesting, details }) => {
  if (file && nesting === 0) times[file] = (times[file] ?? 0) + details.duration_ms;
};

// Each file has a browser of several processes, which wait for one another now and then.
const concurrency = Math.max(2, Math.floor(availableParallelism() * 0.75));

run({ files, concurrency })
  .on('test:pass', note)
  .on('test:fail', (result) => {
    note(result);
    process.exitCode = 1;
  })
  .on('end', () => {
    mkdirSync('node_modules/.cache', { recursive: true });
    writeFileSync(notes, JSON.stringify({ ...known, ...times }));
  })
  .compose(spec)
  .pipe(process.stdout);
