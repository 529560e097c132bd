/* global __dirname */
/**
 * A lint rule against import cycles. It only reads the import statements of all files, which takes a moment.
 * The well-known `import/no-cycle` parses every file and package, which takes minutes.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const root = join(__dirname, '..');
const folders = ['src', 'packages', 'school', 'gallery', 'e2e', 'bench', 'scripts'];

const importPattern =
  /(?:^|\n)(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'([^']+)'|\b(?:import|require)\('([^']+)'\)/g;

const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath ?? entry.path, entry.name))
    .filter((file) => !file.includes('node_modules'));

/** Returns each file with the files that it imports. If a file has a `.web` version, both count. */
const readImports = () => {
  const files = new Set(folders.flatMap((folder) => filesIn(join(root, folder))));
  const resolve = (from, name) => {
    const isOurs = name.startsWith('@talkvane/');
    if (!isOurs && !name.startsWith('.')) return [];
    const path = isOurs
      ? join(root, 'packages', name.slice('@talkvane/'.length))
      : join(dirname(from), name);
    return ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx', '/index.web.ts']
      .map((end) => path + end)
      .filter((file) => files.has(file));
  };
  const importsOf = (file) =>
    [...readFileSync(file, 'utf8').matchAll(importPattern)].flatMap(([, name, lazy]) =>
      resolve(file, name ?? lazy),
    );
  return new Map([...files].map((file) => [file, importsOf(file)]));
};

/** Returns the shortest import cycle through a file. */
const cycleOf = (start, imports) => {
  const previous = new Map();
  const queue = [start];
  for (const file of queue) {
    for (const next of imports.get(file) ?? []) {
      if (next === start) {
        const cycle = [start];
        for (let at = file; at !== start; at = previous.get(at)) cycle.unshift(at);
        return [start, ...cycle];
      }
      if (!previous.has(next)) {
        previous.set(next, file);
        queue.push(next);
      }
    }
  }
};

/**
 * How long the imports are cached. Without the cache, a lint run would read them again for each file. The time
 * is short, so that editors soon notice changes.
 */
const CACHE_MS = 5000;
let cache = { at: -Infinity, imports: new Map() };

module.exports = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    Program: (node) => {
      if (Date.now() - cache.at > CACHE_MS) cache = { at: Date.now(), imports: readImports() };
      const cycle = cycleOf(context.filename, cache.imports);
      if (!cycle) return;
      const names = cycle.map((file) => relative(root, file)).join(' → ');
      context.report({ node, message: `This file imports itself: ${names}` });
    },
  }),
};
