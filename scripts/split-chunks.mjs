import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** The minimum length of a separate script for code that several lazy-loaded parts share. */
const MIN_SCRIPT_LENGTH = 30_000;

/** Matches the code of React DOM, by far the largest module that the app needs to start. */
const REACT_DOM = /reconcilerVersion/;

/** Writes a script with a hash of its content in its name, so that browsers can cache it forever. */
export const writeScript = (folder, kind, code) => {
  const name = `${kind}-${createHash('md5').update(code).digest('hex')}.js`;
  writeFileSync(join(folder, name), code);
  return name;
};

/** Returns the names of the scripts that some code loads lazily. */
const lazyScriptsOf = (code) =>
  [...code.matchAll(/"paths":\{([^}]*)\}/g)].flatMap(([, paths]) =>
    [...paths.matchAll(/([^/"]+\.js)"/g)].map(([, name]) => name),
  );

/** Returns the modules of a script by their ids, each with the ids of the modules that it uses. */
const modulesOf = (script) =>
  new Map(
    script
      .split(/\n(?=__d\()/)
      .filter((code) => code.startsWith('__d('))
      .map((code) => {
        const [, id, uses] = /\},(\d+),([^()]*)\);?\s*$/.exec(code) ?? [];
        if (!id) throw new Error(`A module has an unknown format: ${code.slice(-200)}`);
        return [+id, { code, uses: Object.values(JSON.parse(uses)) }];
      }),
  );

/** Returns the modules in `common` that the given modules need, directly or indirectly. */
const neededBy = (modules, common) => {
  const needed = new Set();
  const addModule = (id) => {
    const found = common.get(id);
    if (!found || needed.has(found)) return;
    needed.add(found);
    found.uses.forEach(addModule);
  };
  for (const { uses } of modules) uses.forEach(addModule);
  return needed;
};

/**
 * Returns the lazy-loaded parts that have to load a shared module. Leaves out parts that open only after one of
 * these: the module is already loaded then.
 */
const partsToLoad = (module, parts, first) => {
  const reached = new Set(first);
  const loadingParts = [];
  for (const name of reached) {
    const { needed, opens } = parts.get(name);
    if (needed.has(module)) loadingParts.push(name);
    else opens.forEach((part) => reached.add(part));
  }
  return loadingParts.sort();
};

/** Puts shared modules into the same group if the same lazy-loaded parts have to load them. */
const groupByParts = (modules, parts, first) => {
  const groups = new Map();
  for (const module of modules) {
    const names = partsToLoad(module, parts, first);
    const key = names.join();
    if (!groups.has(key)) groups.set(key, { names, code: '' });
    groups.get(key).code += `${module.code}\n`;
  }
  return [...groups.values()];
};

/**
 * Splits the script with the code that several lazy-loaded parts share. The bundler creates only one such
 * script, which is large, and which the page loads at once. After the split, each part only loads the code
 * that it needs. src/start/globals.web.ts loads the new scripts.
 */
export const splitSharedChunk = (folder) => {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, common] = /<script src="([^"]*__common[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (!tag) throw new Error('index.html has no script with shared code');
  const scripts = dirname(common);
  const shared = modulesOf(readFileSync(join(folder, common), 'utf8'));
  const names = readdirSync(join(folder, scripts)).filter((name) => name.endsWith('.js'));
  const read = (name) => readFileSync(join(folder, scripts, name), 'utf8');
  const parts = new Map(
    names
      .filter((name) => !html.includes(name))
      .map((name) => {
        const script = read(name);
        const needed = neededBy(modulesOf(script).values(), shared);
        const opens = lazyScriptsOf([script, ...[...needed].map(({ code }) => code)].join('\n'));
        return [name, { needed, opens }];
      }),
  );
  const first = names
    .filter((name) => html.includes(name) && !common.endsWith(name))
    .flatMap((name) => lazyScriptsOf(read(name)));
  if (!first.length) throw new Error('The scripts of index.html load no lazy-loaded code');

  const needs = Object.fromEntries([...parts.keys()].map((name) => [name, []]));
  const remains = Object.fromEntries([...parts.keys()].map((name) => [name, '']));
  const write = (code, names) => {
    const name = writeScript(join(folder, scripts), 'shared', code);
    names.forEach((part) => needs[part].push(name));
  };
  // Small groups of shared modules aren't worth a request each. So each lazy-loaded part of the app gets one
  // script with copies of all small groups that it needs.
  for (const { names, code } of groupByParts(shared.values(), parts, first)) {
    if (code.length >= MIN_SCRIPT_LENGTH) write(code, names);
    else names.forEach((part) => (remains[part] += code));
  }
  for (const [part, code] of Object.entries(remains)) if (code) write(code, [part]);

  rmSync(join(folder, common));
  const content = JSON.stringify({ scripts, needs }).replaceAll('"', '&quot;');
  writeFileSync(
    page,
    html.replace(tag, () => `<meta name="shared-code" content="${content}">`),
  );
};

/**
 * Splits the page's large script into three, because browsers parse scripts in parallel. More than three
 * would have to wait for a free connection. The first script runs `prelude` and sends the app's first
 * requests while the other two still load.
 */
export const splitEntryChunk = (folder, prelude) => {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, first] = /<script src="([^"]*\/index-[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (!tag) throw new Error('index.html has no entry script');
  const script = readFileSync(join(folder, first), 'utf8');
  const [start, entry] = /(?:\n__r\((\d+)\);)+\s*$/.exec(script) ?? [];
  if (!start) throw new Error('The entry script has an unknown end');
  const modules = modulesOf(script.slice(0, -start.length));
  const named = modules.get(+entry).uses.slice(0, 2);
  const needed = neededBy([{ uses: named }], modules);

  const ahead = [];
  const later = [];
  for (const module of modules.values())
    (needed.has(module) && !REACT_DOM.test(module.code) ? ahead : later).push(module.code);
  const half = later.join('').length / 2;
  if (ahead.join('').length > half)
    throw new Error(
      'src/start/startup-queries.ts runs first, so it must not import code that renders',
    );
  const runNamed = start.replace(`__r(${entry});`, named.map((id) => `__r(${id});`).join('\n'));
  const codes = [`${ahead.join('\n')}\n${prelude}${runNamed}`, '', ''];
  for (const code of later) codes[codes[1].length < half ? 1 : 2] += `${code}\n`;
  codes[2] += start;

  rmSync(join(folder, first));
  const scripts = dirname(first);
  const tags = codes
    .map((code) => writeScript(join(folder, scripts), 'index', code))
    .map((name) => `<script src="${scripts}/${name}" defer></script>`);
  writeFileSync(page, html.replace(tag, tags.join('')));
};
