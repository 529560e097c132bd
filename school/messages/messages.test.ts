import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import ownTexts from '../../packages/platform/localization/own-texts.json';
import { files, messages as schoolTexts, type Messages } from '.';

const root = join(__dirname, '../..');
const messages: Messages = { ...schoolTexts, ...ownTexts };

/** Functions whose first argument is a translation key: `t`, and its variants that also change the case. */
const translateFunctions = /^t(Capitalize\w*|Upper\w*|Lower\w*)?$|^translate$/;

const sources = ['src', 'packages'].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.|node_modules/.test(name))
    .map((name) => join(folder, name)),
);

/**
 * Returns all values that an expression can have, such as both results of a condition. In template strings,
 * "*" replaces the inserted expressions.
 */
const textsOf = (node: ts.Expression): string[] => {
  if (ts.isStringLiteralLike(node)) return [node.text];
  if (ts.isConditionalExpression(node)) {
    return [...textsOf(node.whenTrue), ...textsOf(node.whenFalse)];
  }
  if (ts.isTemplateExpression(node)) {
    return [node.head.text + node.templateSpans.map((span) => `*${span.literal.text}`).join('')];
  }
  return [];
};

const nameOf = (callee: ts.Expression) =>
  ts.isPropertyAccessExpression(callee) ? callee.name.text : callee.getText();

const known = Object.keys(messages);

const areaOf = (key: string) => key.slice(0, key.lastIndexOf('.'));
const areas = new Set(known.map(areaOf));
/**
 * Whether a string looks like a translation key, because it begins like an existing one. The part after the
 * last dot can be anything, so that the test also finds misspelled keys.
 */
const isInTable = (text: string) => /^\w+(\.[\w-]+)+$/.test(text) && areas.has(areaOf(text));

const keysIn = (file: string) => {
  const keys: string[] = [];
  const tree = ts.createSourceFile(
    file,
    readFileSync(join(root, file), 'utf8'),
    ts.ScriptTarget.Latest,
    true,
    file.endsWith('x') ? ts.ScriptKind.TSX : ts.ScriptKind.TS,
  );
  const visit = (node: ts.Node) => {
    if (
      ts.isCallExpression(node) &&
      node.arguments[0] &&
      translateFunctions.test(nameOf(node.expression))
    )
      keys.push(...textsOf(node.arguments[0]));
    const isName = node.parent && ts.isPropertyAssignment(node.parent) && node.parent.name === node;
    if (ts.isStringLiteral(node) && !isName && isInTable(node.text)) keys.push(node.text);
    if (ts.isJsxAttribute(node) && node.name.getText() === 'i18nKey' && node.initializer) {
      if (ts.isStringLiteral(node.initializer)) keys.push(node.initializer.text);
    }
    ts.forEachChild(node, visit);
  };
  visit(tree);
  return new Set(keys);
};

const exists = (key: string) => {
  if (key in messages || `${key}_plural` in messages) return true;
  const pattern = key.split('*').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return pattern.length > 1 && known.some((k) => new RegExp(`^${pattern.join('.+')}$`).test(k));
};

test("all text keys in the app's code exist", () => {
  const usedKeys = sources.flatMap((file) => [...keysIn(file)].map((key) => ({ file, key })));
  expect(usedKeys.length).toBeGreaterThan(20);
  expect(usedKeys.filter(({ key }) => !exists(key))).toEqual([]);
});

test('each text key is defined only once', () => {
  const own = { name: 'own-texts.json', text: JSON.stringify(ownTexts, null, 2) };
  const definitions = [...files, own].flatMap(({ name, text }) =>
    [...text.matchAll(/^ {2}("[^"]+"):/gm)].map(([, key]) => ({ name, key })),
  );
  const repeated = definitions.filter(
    ({ key }, index) => definitions.findIndex((definition) => definition.key === key) !== index,
  );
  expect(repeated).toEqual([]);
  expect(definitions).toHaveLength(known.length);
});

test('each text exists in all languages, with the same placeholders', () => {
  const placeholdersIn = (text = '') => (text.match(/\$\{\s*\w+/g) ?? []).sort().join();
  const faulty = Object.entries(messages).filter(([, { en, es, pt, tr }]) =>
    [es, pt, tr].some((text) => !text || placeholdersIn(text) !== placeholdersIn(en)),
  );
  expect(faulty.map(([key]) => key)).toEqual([]);
});
