import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

const { resolveDirectImport } = require('./direct-imports') as {
  resolveDirectImport: (request: string) => string | undefined;
};

const root = join(__dirname, '..');

test('every export of the packages and src/ui resolves to the file where TypeScript finds it', () => {
  const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile);
  const { options } = ts.parseJsonConfigFileContent({ ...config, files: [] }, ts.sys, root);
  const ui = '../src/ui';
  const folders = [...readdirSync(join(root, 'packages')), ui];
  const indexOf = (folder: string) => join(root, 'packages', folder, 'index.ts');
  const program = ts.createProgram(folders.map(indexOf), options);
  const checker = program.getTypeChecker();

  const valuesOf = (file: ts.SourceFile | undefined) => {
    const module = file && checker.getSymbolAtLocation(file);
    const values = new Map<string, ts.Symbol>();
    for (const name of module ? checker.getExportsOfModule(module) : []) {
      const isAlias = name.flags & ts.SymbolFlags.Alias;
      const origin = isAlias ? checker.getAliasedSymbol(name) : name;
      const isType = isAlias && name.declarations?.some(ts.isTypeOnlyExportDeclaration);
      if (origin.flags & ts.SymbolFlags.Value && !isType) values.set(name.name, origin);
    }
    return values;
  };
  const sourceOf = (path = '') =>
    ['.ts', '.tsx', '/index.ts', '/index.tsx']
      .map((end) => program.getSourceFile(path + end))
      .find(Boolean);

  let count = 0;
  const wrong: string[] = [];
  for (const folder of folders) {
    for (const [name, origin] of valuesOf(program.getSourceFile(indexOf(folder)))) {
      count += 1;
      const request = `@talkvane/${folder}?${name}`;
      const source = sourceOf(resolveDirectImport(request));
      // Imports from `src/ui` must not resolve to its index, which would load all files of the folder.
      const isWhole = folder === ui && source?.fileName === indexOf(ui);
      if (isWhole || valuesOf(source).get(name) !== origin) wrong.push(request);
    }
  }
  expect(wrong).toEqual([]);
  expect(count).toBeGreaterThan(400);
});
