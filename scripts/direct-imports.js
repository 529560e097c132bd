/* global __dirname */
/**
 * Lets a build hold only what it uses of a package. The first half, a Babel plugin, asks for each
 * name by itself: `import { VTText } from '@talkvane/components?VTText'`. The second half, for the
 * bundler's resolver, finds the file that holds the name.
 */
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { parse } = require('@babel/parser');

const packages = join(__dirname, '../packages');

const own = /^(@talkvane\/[\w-]+|(\.\.?\/)+ui)$/;
/** Of these the app uses a part only. */
const libraries =
  /^(date-fns|react-i18next|@tanstack\/[\w-]+|@react-navigation\/(native|core|elements|routers))$/;
/** Whose names are taken one by one. */
const isDivided = (source) => own.test(source) || libraries.test(source);

/** The app's own basics pass the kit's on, so screens take them one by one too. */
const rooted = (source) => source.replace(/^(\.\.?\/)+ui$/, '@talkvane/../src/ui');

const directImports = ({ types: t }) => ({
  visitor: {
    Program: {
      // What a module only passes on becomes an import of its own, for the plugins that follow too.
      enter(program) {
        for (const path of program.get('body')) {
          const { source, specifiers, exportKind } = path.node;
          if (!path.isExportNamedDeclaration() || !source || exportKind === 'type') continue;
          if (!isDivided(source.value) && source.value !== 'react-native-paper') continue;
          const passed = specifiers.filter((s) => s.exportKind !== 'type');
          const held = passed.map((s) => program.scope.generateUidIdentifier(s.local.name));
          path.replaceWithMultiple([
            t.importDeclaration(
              passed.map((s, i) => t.importSpecifier(held[i], s.local)),
              source,
            ),
            t.exportNamedDeclaration(
              null,
              passed.map((s, i) => t.exportSpecifier(held[i], s.exported)),
            ),
          ]);
        }
      },
      // By now imports that are only types are gone.
      exit(program) {
        for (const path of program.get('body')) {
          const { source, specifiers } = path.node;
          if (!path.isImportDeclaration() || !isDivided(source.value)) continue;
          if (!specifiers.length || !specifiers.every((s) => t.isImportSpecifier(s))) continue;
          const ask = (names, name) =>
            t.importDeclaration(names, t.stringLiteral(`${rooted(source.value)}?${name}`));
          path.replaceWithMultiple([
            ask([], ''),
            ...specifiers.map((s) => ask([s], s.imported.name)),
          ]);
        }
      },
    },
  },
});

const files = new Map();

/** The statements of a file that is named without its ending. */
const read = (path) => {
  if (!files.has(path)) {
    const file = ['.ts', '.tsx', '/index.ts', '/index.tsx', '']
      .map((end) => path + end)
      .find((candidate) => existsSync(candidate));
    const code = file ? readFileSync(file, 'utf8') : '';
    const plugins = file?.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'];
    files.set(path, parse(code, { sourceType: 'module', plugins }).program.body);
  }
  return files.get(path);
};

/** What `const [a, { b }] = ...` and the like declare. */
const namesIn = (pattern) => {
  if (pattern?.type === 'Identifier') return [pattern.name];
  const parts = pattern?.elements ?? pattern?.properties?.map((p) => p.value ?? p.argument) ?? [];
  return [...parts, pattern?.left].filter(Boolean).flatMap(namesIn);
};

const isValue = (statement) => statement.exportKind !== 'type';

const declares = (path, name) =>
  read(path)
    .filter((statement) => statement.type === 'ExportNamedDeclaration' && isValue(statement))
    .some(({ declaration, specifiers }) =>
      [
        ...(declaration?.declarations ?? [declaration]).flatMap((one) => namesIn(one?.id)),
        ...specifiers.filter(isValue).map(({ exported }) => exported.name),
      ].includes(name),
    );

const indexOf = (source, resolve) =>
  source.startsWith('@talkvane/')
    ? join(packages, source.replace('@talkvane/', ''), 'index')
    : resolve(source);

/** Where a package has a name from; its index when it has it from elsewhere, or renames it. */
const fileOf = (source, name, resolve) => {
  const index = indexOf(source, resolve);
  const follow = (next) => {
    if (!next.startsWith('.')) return isDivided(next) ? fileOf(next, name, resolve) : undefined;
    const file = join(dirname(index), next);
    return declares(file, name) ? file : undefined;
  };
  if (declares(index, name)) {
    const passesOn = ({ source, specifiers }) =>
      source &&
      specifiers?.some(
        ({ local, exported, imported }) =>
          (exported ?? imported)?.name === name && local.name === name,
      );
    const from = read(index).find((statement) => isValue(statement) && passesOn(statement));
    return (from && follow(from.source.value)) ?? index;
  }
  for (const { type, source } of read(index)) {
    const found = type === 'ExportAllDeclaration' && follow(source.value);
    if (found) return found;
  }
  return undefined;
};

/**
 * The file that a request of the plugin means, for the bundler to complete; or an empty one. Only the
 * bundler knows which edition of a library it takes.
 */
const resolveDirectImport = (request, resolve = require.resolve) => {
  const [, source, name] = /^(.+)\?(\w*)$/.exec(request) ?? [];
  if (!source) return undefined;
  if (source === 'date-fns') return name ? `date-fns/${name}` : 'empty';
  if (name) return fileOf(source, name, resolve) ?? source;
  const index = indexOf(source, resolve);
  const effect = read(index).find(
    ({ type, specifiers }) => type === 'ImportDeclaration' && !specifiers.length,
  );
  return effect ? join(dirname(index), effect.source.value) : 'empty';
};

module.exports = { directImports, resolveDirectImport };
