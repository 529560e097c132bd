import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';

const notes = 'node_modules/.cache/scenario-times.json';

/** How long each file took the last time. */
const known = existsSync(notes) ? JSON.parse(readFileSync(notes, 'utf8')) : {};
const weight = (file) => known[file] ?? statSync(`e2e/${file}`).size;

// Names given on the command line choose among them. What takes longest begins first, so that nothing is left to wait for alone.
const asked = process.argv.slice(2);
const files = readdirSync('e2e')
  .filter(
    (name) =>
      name.endsWith('.test.ts') && (!asked.length || asked.some((part) => name.includes(part))),
  )
  .sort((a, b) => weight(b) - weight(a));

/** What students do most, played in Firefox as well. */
const alsoInFirefox = [
  'journey-class.test.ts',
  'journey-lessons.test.ts',
  'chat.test.ts',
  'login.test.ts',
  'lesson-speaking.test.ts',
].filter((name) => files.includes(name));
const hasFirefox = !!process.env.FIREFOX_PATH;

const waiting = { '/chromium': files, '/firefox': alsoInFirefox };
const queue = createServer(({ url }, response) => response.end(waiting[url].shift() ?? ''));
await once(queue.listen(0, '127.0.0.1'), 'listening');
process.env.SCENARIO_QUEUE = `http://127.0.0.1:${queue.address().port}`;

const times = {};
const note = ({ name, nesting, details }) => {
  if (nesting === 0) times[name] = details.duration_ms;
};

// Each worker has a browser of several processes, which wait for one another now and then.
const concurrency = Math.max(2, Math.floor(availableParallelism() * 0.75));

const workers = Array(Math.min(concurrency, files.length)).fill('scripts/scenario-worker.ts');
if (hasFirefox && alsoInFirefox.length) workers.unshift('scripts/firefox-worker.ts');

run({ files: workers, concurrency })
  .on('test:pass', note)
  .on('test:fail', (result) => {
    note(result);
    process.exitCode = 1;
  })
  .on('end', () => {
    queue.close();
    mkdirSync('node_modules/.cache', { recursive: true });
    writeFileSync(notes, JSON.stringify({ ...known, ...times }));
  })
  .compose(spec)
  .on('end', () => {
    for (const name of ['FIREFOX_PATH', 'WEBKIT_DRIVER_PATH'])
      if (!process.env[name]) console.log(`Not tried: the browser that ${name} would name.`);
  })
  .pipe(process.stdout);
