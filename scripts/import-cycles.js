/* global __dirname */
/**
 * A lint rule: no file imports itself by way of others. It reads the imports of the whole code base
 * once, in a moment; the well-known rule of that name parses every file and package for minutes.
 */
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const root = join(__dirname, '..');
const folders = ['src', 'packages', 'school', 'gallery', 'e2e', 'bench', 'scripts'];

const statement =
  /(?:^|\n)(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'([^']+)'|\b(?:import|require)\('([^']+)'\)/g;

const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath ?? entry.path, entry.name))
    .filter((file) => !file.includes('node_modules'));

/** Each file with those it imports. A phone's file and its twin for browsers count both. */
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
    [...readFileSync(file, 'utf8').matchAll(statement)].flatMap(([, name, lazy]) =>
      resolve(file, name ?? lazy),
    );
  return new Map([...files].map((file) => [file, importsOf(file)]));
};

/** The shortest way from a file back to itself. */
const cycleOf = (start, imports) => {
  const cameFrom = new Map();
  const queue = [start];
  for (const file of queue) {
    for (const next of imports.get(file) ?? []) {
      if (next === start) {
        const way = [start];
        for (let at = file; at !== start; at = cameFrom.get(at)) way.unshift(at);
        return [start, ...way];
      }
      if (!cameFrom.has(next)) {
        cameFrom.set(next, file);
        queue.push(next);
      }
    }
  }
};

/** Long enough for one run, short enough for an editor. */
const FRESH_MS = 5000;
let known = { at: -Infinity, imports: new Map() };

module.exports = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    Program: (node) => {
      if (Date.now() - known.at > FRESH_MS) known = { at: Date.now(), imports: readImports() };
      const cycle = cycleOf(context.filename, known.imports);
      if (!cycle) return;
      const names = cycle.map((file) => relative(root, file)).join(' → ');
      context.report({ node, message: `This file imports itself: ${names}` });
    },
  }),
};
