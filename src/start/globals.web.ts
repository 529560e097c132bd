import 'expo';

// A browser has what phones get here. What it lacks is the code that several lazily loaded parts
// have in common: the build moves it out of the first page, see scripts/setup.mjs.
const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
const load = runtime.__loadBundleAsync;
const shared = document.querySelector('meta[name="shared-script"]')?.getAttribute('content');

if (load && shared) {
  runtime.__loadBundleAsync = (path) => Promise.all([load(shared), load(path)]);
}
