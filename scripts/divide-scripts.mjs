import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Modules with the same users make a script of their own from this size on. */
const WORTH_A_SCRIPT = 30_000;

/** React's own part for browsers, by far the largest module of a start. */
const DRAWS = /reconcilerVersion/;

/** Writes a script that is named after its content, so that browsers may keep it for good. */
export const writeScript = (folder, kind, code) => {
  const name = `${kind}-${createHash('md5').update(code).digest('hex')}.js`;
  writeFileSync(join(folder, name), code);
  return name;
};

/** The scripts that some code fetches when it comes to it. */
const openedBy = (code) =>
  [...code.matchAll(/"paths":\{([^}]*)\}/g)].flatMap(([, paths]) =>
    [...paths.matchAll(/([^/"]+\.js)"/g)].map(([, name]) => name),
  );

/** The modules of a script by their numbers, with those that they use. */
const modulesOf = (script) =>
  new Map(
    script
      .split(/\n(?=__d\()/)
      .filter((code) => code.startsWith('__d('))
      .map((code) => {
        const [, id, uses] = /\},(\d+),([^()]*)\);?\s*$/.exec(code) ?? [];
        if (!id) throw new Error(`A module is written in an unknown way: ${code.slice(-200)}`);
        return [+id, { code, uses: Object.values(JSON.parse(uses)) }];
      }),
  );

/** What some modules need of the common ones, directly or not. */
const neededBy = (modules, common) => {
  const needed = new Set();
  const take = (id) => {
    const found = common.get(id);
    if (!found || needed.has(found)) return;
    needed.add(found);
    found.uses.forEach(take);
  };
  for (const { uses } of modules) uses.forEach(take);
  return needed;
};

/**
 * The parts that must bring a common module along: they need it, and can open before any other that
 * has it.
 */
const bringersOf = (module, parts, first) => {
  const reached = new Set(first);
  const bringers = [];
  for (const name of reached) {
    const { needed, opens } = parts.get(name);
    if (needed.has(module)) bringers.push(name);
    else opens.forEach((part) => reached.add(part));
  }
  return bringers.sort();
};

/** Sorts the common modules by the parts that bring them. */
const groupByBringers = (modules, parts, first) => {
  const groups = new Map();
  for (const module of modules) {
    const names = bringersOf(module, parts, first);
    const key = names.join();
    if (!groups.has(key)) groups.set(key, { names, code: '' });
    groups.get(key).code += `${module.code}\n`;
  }
  return [...groups.values()];
};

/**
 * The bundler puts what two lazily loaded parts have in common into one script, large by the
 * lessons, that the page fetches at once. Here that script is divided, so that a part waits for
 * nothing that it doesn't need: modules with the same users lie together, and each part has the
 * small remains in a script of its own, without those that were there before it. src/start/globals.web.ts
 * loads them.
 */
export const divideSharedCode = (folder) => {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, common] = /<script src="([^"]*__common[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (!tag) throw new Error('The page names no script that its parts share');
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
        const opens = openedBy([script, ...[...needed].map(({ code }) => code)].join('\n'));
        return [name, { needed, opens }];
      }),
  );
  const first = names
    .filter((name) => html.includes(name) && !common.endsWith(name))
    .flatMap((name) => openedBy(read(name)));
  if (!first.length) throw new Error('The parts that the page opens are named in an unknown way');

  const needs = Object.fromEntries([...parts.keys()].map((name) => [name, []]));
  const remains = Object.fromEntries([...parts.keys()].map((name) => [name, '']));
  const write = (code, names) => {
    const name = writeScript(join(folder, scripts), 'shared', code);
    names.forEach((part) => needs[part].push(name));
  };
  for (const { names, code } of groupByBringers(shared.values(), parts, first)) {
    if (code.length >= WORTH_A_SCRIPT) write(code, names);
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
 * A browser reads each script on a core of its own, so the page's large one is there sooner in
 * pieces; more would wait for one of the few connections that a browser opens. They run in their order.
 * The first has what the app's entry names first, its globals and what asks the school: both run while
 * the others still come, after the given errand.
 */
export const divideFirstScript = (folder, errand) => {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, first] = /<script src="([^"]*\/index-[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (!tag) throw new Error('The page names its script in an unknown way');
  const script = readFileSync(join(folder, first), 'utf8');
  const [start, entry] = /(?:\n__r\((\d+)\);)+\s*$/.exec(script) ?? [];
  if (!start) throw new Error('The app starts in an unknown way');
  const modules = modulesOf(script.slice(0, -start.length));
  const named = modules.get(+entry).uses.slice(0, 2);
  const needed = neededBy([{ uses: named }], modules);

  const ahead = [];
  const later = [];
  for (const module of modules.values())
    (needed.has(module) && !DRAWS.test(module.code) ? ahead : later).push(module.code);
  const half = later.join('').length / 2;
  if (ahead.join('').length > half)
    throw new Error('src/start/ahead.ts comes first, and brings along what draws');
  const runNamed = start.replace(`__r(${entry});`, named.map((id) => `__r(${id});`).join('\n'));
  const codes = [`${ahead.join('\n')}\n${errand}${runNamed}`, '', ''];
  for (const code of later) codes[codes[1].length < half ? 1 : 2] += `${code}\n`;
  codes[2] += start;

  rmSync(join(folder, first));
  const scripts = dirname(first);
  const tags = codes
    .map((code) => writeScript(join(folder, scripts), 'index', code))
    .map((name) => `<script src="${scripts}/${name}" defer></script>`);
  writeFileSync(page, html.replace(tag, tags.join('')));
};
