import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Above this a part waits for the whole script, which the browser then keeps for the next one. */
const SMALL = 100_000;

/** The modules of a script, one a line, with the numbers of those that they use. */
const modulesOf = (file) =>
  readFileSync(file, 'utf8')
    .split('\n')
    .flatMap((line) => {
      const [, id, uses] = /^__d\(.*\},(\d+),([^()]*)\);?$/.exec(line) ?? [];
      return id ? [{ id, line, uses: uses.match(/\b\d+\b/g) ?? [] }] : [];
    });

const neededBy = (modules, common) => {
  const needed = new Map();
  const take = (id) => {
    const found = common.get(id);
    if (!found || needed.has(id)) return;
    needed.set(id, found.line);
    found.uses.forEach(take);
  };
  modules.flatMap(({ uses }) => uses).forEach(take);
  return [...needed.values()].join('\n');
};

/**
 * The bundler puts what two lazily loaded parts have in common into one script, large by the
 * lessons, that the page fetches at once. Here a small part gets its few modules in a script of
 * their own, and the large one waits for a part that needs it; src/start/globals.web.ts loads them.
 */
export const divideSharedCode = (folder) => {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, common] = /<script src="([^"]*__common[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (!tag) return;
  const shared = new Map(modulesOf(join(folder, common)).map((module) => [module.id, module]));
  const scripts = dirname(common);
  const own = {};
  for (const name of readdirSync(join(folder, scripts))) {
    if (!name.endsWith('.js') || html.includes(name)) continue;
    const code = neededBy(modulesOf(join(folder, scripts, name)), shared);
    if (code.length > SMALL) continue;
    const hash = createHash('md5').update(code).digest('hex');
    own[`${scripts}/${name}`] = code && `${scripts}/shared-${hash}.js`;
    if (code) writeFileSync(join(folder, scripts, `shared-${hash}.js`), code);
  }
  const content = JSON.stringify({ common, own }).replaceAll('"', '&quot;');
  writeFileSync(
    page,
    html.replace(tag, () => `<meta name="shared-code" content="${content}">`),
  );
};
