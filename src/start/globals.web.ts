import './older-browsers';
import 'expo';
import { keepDoubleClicksTogether } from './double-clicks';

window.addEventListener('click', keepDoubleClicksTogether, { capture: true });

// A browser has what phones get here. What it lacks is the code that several lazily loaded parts
// have in common: the build takes it out of the first page, see scripts/divide-scripts.mjs.
const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
const load = runtime.__loadBundleAsync;
const note = document.querySelector('meta[name="shared-code"]')?.getAttribute('content');

if (load && note) {
  const { scripts, needs } = JSON.parse(note) as {
    scripts: string;
    needs: Record<string, string[]>;
  };
  runtime.__loadBundleAsync = (path) => {
    const shared = needs[path.slice(scripts.length + 1)] ?? [];
    return Promise.all([...shared.map((name) => load(`${scripts}/${name}`)), load(path)]);
  };
}
