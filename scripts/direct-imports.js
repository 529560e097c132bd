/* global __dirname */
/**
 * Lets a build hold only what it uses of a package. The first half, a Babel plugin, asks for each
 * name by itself: `import { VTText } from '@talkvane/components?VTText'`. The second half, for the
 * bundler's resolver, finds the file that holds the name.
 */
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const packages = join(__dirname, '../packages');

const ours = /^(@talkvane\/[\w-]+|date-fns)$/;

const directImports = ({ types: t }) => ({
  visitor: {
    Program: {
      // What a module only passes on becomes an import of its own, for the plugins that follow too.
      enter(program) {
        for (const path of program.get('body')) {
          const { source, specifiers, exportKind } = path.node;
          if (!path.isExportNamedDeclaration() || !source || exportKind === 'type') continue;
          if (!ours.test(source.value) && source.value !== 'react-native-paper') continue;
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
          if (!path.isImportDeclaration() || !ours.test(source.value)) continue;
          if (!specifiers.length || !specifiers.every((s) => t.isImportSpecifier(s))) continue;
          const ask = (names, name) =>
            t.importDeclaration(names, t.stringLiteral(`${source.value}?${name}`));
          path.replaceWithMultiple([
            ask([], ''),
            ...specifiers.map((s) => ask([s], s.imported.name)),
          ]);
        }
      },
    },
  },
});

const read = (path) => {
  const file = ['.ts', '.tsx', '/index.ts', '/index.tsx']
    .map((end) => path + end)
    .find((candidate) => existsSync(candidate));
  return file ? readFileSync(file, 'utf8') : '';
};

const declares = (path, name) =>
  new RegExp(
    `export (async )?(const|let|function|class|enum) ([^=({]*\\W)?${name}\\W|export \\{[^}]*\\b${name}\\b`,
  ).test(read(path));

/** Where a package has a name from; its index when that isn't plain to see. */
const fileOf = (folderName, name) => {
  const folder = join(packages, folderName);
  const index = read(join(folder, 'index'));
  for (const [, names, from] of index.matchAll(/export \{([^}]*)\} from '(\.[^']+)'/g)) {
    if (names.split(',').some((one) => one.trim() === name)) return join(folder, from);
  }
  for (const [, from] of index.matchAll(/export \* from '([^']+)'/g)) {
    if (from.startsWith('.')) {
      if (declares(join(folder, from), name)) return join(folder, from);
    } else {
      const found = fileOf(from.replace('@talkvane/', ''), name);
      if (found) return found;
    }
  }
  return declares(join(folder, 'index'), name) ? join(folder, 'index') : undefined;
};

/** The file that a request of the plugin means, for the bundler to complete; or an empty one. */
const resolveDirectImport = (request) => {
  const [, source, name] = /^(.+)\?(\w*)$/.exec(request) ?? [];
  if (!source) return undefined;
  if (source === 'date-fns') return name ? `date-fns/${name}` : 'empty';
  const folderName = source.replace('@talkvane/', '');
  if (name) return fileOf(folderName, name) ?? source;
  const [, effect] = /^import '(\.[^']+)'/m.exec(read(join(packages, folderName, 'index'))) ?? [];
  return effect ? join(packages, folderName, effect) : 'empty';
};

module.exports = { directImports, resolveDirectImport };
