/* global __dirname */
/**
 * Keeps unused exports of packages out of a build. The Babel plugin `directImports` imports each name
 * separately: `import { VTText } from '@talkvane/components?VTText'`. For the bundler, `resolveDirectImport`
 * then finds the file that exports the name.
 */
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { parse } = require('@babel/parser');

const packages = join(__dirname, '../packages');

const ownSources = /^(@talkvane\/[\w-]+|(\.\.?\/)+ui)$/;
/** Libraries whose unused exports should stay out of the build. */
const libraries =
  /^(date-fns|react-i18next|@tanstack\/[\w-]+|@react-navigation\/(native|core|elements|routers))$/;
/** Whether `directImports` splits imports from this source. */
const isImportedDirectly = (source) => ownSources.test(source) || libraries.test(source);

/** Replaces a relative import of `src/ui`, such as `../ui`, with a path that works from every file. */
const absoluteSource = (source) => source.replace(/^(\.\.?\/)+ui$/, '@talkvane/../src/ui');

const directImports = ({ types: t }) => ({
  visitor: {
    Program: {
      // Turns each re-export into an import and an export, so that the import is handled like all others.
      enter(program) {
        for (const path of program.get('body')) {
          const { source, specifiers, exportKind } = path.node;
          if (!path.isExportNamedDeclaration() || !source || exportKind === 'type') continue;
          if (!isImportedDirectly(source.value) && source.value !== 'react-native-paper') continue;
          const values = specifiers.filter((s) => s.exportKind !== 'type');
          const localIds = values.map((s) => program.scope.generateUidIdentifier(s.local.name));
          path.replaceWithMultiple([
            t.importDeclaration(
              values.map((s, i) => t.importSpecifier(localIds[i], s.local)),
              source,
            ),
            t.exportNamedDeclaration(
              null,
              values.map((s, i) => t.exportSpecifier(localIds[i], s.exported)),
            ),
          ]);
        }
      },
      // Splits the imports last, because Babel has then removed the imports of types.
      exit(program) {
        for (const path of program.get('body')) {
          const { source, specifiers } = path.node;
          if (!path.isImportDeclaration() || !isImportedDirectly(source.value)) continue;
          if (!specifiers.length || !specifiers.every((s) => t.isImportSpecifier(s))) continue;
          const createImport = (names, name) =>
            t.importDeclaration(names, t.stringLiteral(`${absoluteSource(source.value)}?${name}`));
          path.replaceWithMultiple([
            createImport([], ''),
            ...specifiers.map((s) => createImport([s], s.imported.name)),
          ]);
        }
      },
    },
  },
});

const files = new Map();

/** Returns the statements of a file. `path` has no file extension. */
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

/** Returns the names that a pattern declares, such as `a` and `b` in `const [a, { b }] = ...`. */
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

/**
 * Finds the file of a package that declares a name. If the package's index renames the name or re-exports it
 * indirectly, the index itself is returned.
 */
const fileOf = (source, name, resolve) => {
  const index = indexOf(source, resolve);
  const follow = (next) => {
    if (!next.startsWith('.'))
      return isImportedDirectly(next) ? fileOf(next, name, resolve) : undefined;
    const file = join(dirname(index), next);
    return declares(file, name) ? file : undefined;
  };
  if (declares(index, name)) {
    const isReexport = ({ source, specifiers }) =>
      source &&
      specifiers?.some(
        ({ local, exported, imported }) =>
          (exported ?? imported)?.name === name && local.name === name,
      );
    const from = read(index).find((statement) => isValue(statement) && isReexport(statement));
    return (from && follow(from.source.value)) ?? index;
  }
  for (const { type, source } of read(index)) {
    const found = type === 'ExportAllDeclaration' && follow(source.value);
    if (found) return found;
  }
  return undefined;
};

/**
 * Finds the file for an import that `directImports` has created. Returns `empty` if there is nothing to import.
 * Metro passes its own `resolve`, because only Metro knows which build of a library it uses.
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
