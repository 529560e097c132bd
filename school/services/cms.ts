import { badgeDocuments } from '../seed/badge-texts';
import { trackDocuments, type ContentDocument } from '../seed/content';
import { httpError, service } from '../service';

const MASTER = 'first-edition';
const contentDocuments = [...trackDocuments, ...badgeDocuments];

/** The content service, with public texts by the school's editors. */
export const cms = service('none');

/** Returns the id of the texts' current edition. Each search has to send this id as `ref`. */
cms.get('/api/v2', (c) =>
  c.json({ refs: [{ id: 'master', ref: MASTER, label: 'Master', isMasterRef: true }] }),
);

const valueAt = ({ type, uid, data }: ContentDocument, path: string) => {
  if (path === 'document.type') return type;
  const [, ofType, field] = /^my\.([^.]+)\.([^.]+)$/.exec(path) ?? [];
  if (ofType !== type) return undefined;
  return field === 'uid' ? uid : data[field as keyof typeof data];
};

/** Searches the texts. Supports only the predicate `at`, because the app uses no other. */
cms.get('/api/v2/documents/search', (c) => {
  const { ref, lang = 'en-vt' } = c.req.query();
  if (ref !== MASTER) throw httpError(404, `Ref not found. Master ref is: ${MASTER}`);
  const wanted = (c.req.queries('q') ?? []).map((query) => {
    const [, path, value] = /^\[\[at\(([^,]+), ("(?:[^"\\]|\\.)*")\)\]\]$/.exec(query) ?? [];
    if (!path) throw httpError(400, `No such query: ${query}`);
    return { path, value: JSON.parse(value) };
  });
  const results = contentDocuments.filter(
    (document) =>
      [document.lang, '*'].includes(lang) &&
      wanted.every(({ path, value }) => valueAt(document, path) === value),
  );
  return c.json({ page: 1, total_results_size: results.length, next_page: null, results });
});
