import './older-browsers';
// All of Expo would keep the first page; these two set up the rest of its runtime, and what loads code.
import 'expo/build/winter';
import 'expo/src/async-require/index';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

// A picture is drawn with its screen, not a frame later. The toolkit promises nobody this name.
if (!ImageLoader.has) throw new Error('The toolkit has no ImageLoader.has any more');
ImageLoader.has = () => true;

// What a browser lacks is the code that several lazily loaded parts have in common: the build takes it
// out of the first page, see scripts/divide-scripts.mjs.
const note = document.querySelector('meta[name="shared-code"]')?.getAttribute('content');

if (note) {
  const { scripts, needs } = JSON.parse(note) as {
    scripts: string;
    needs: Record<string, string[]>;
  };
  const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = runtime.__loadBundleAsync;
  // The framework promises nobody this name, and without it no later screen would find its code.
  if (!load) throw new Error('The framework has no __loadBundleAsync any more');
  runtime.__loadBundleAsync = (path) => {
    const shared = needs[path.slice(scripts.length + 1)] ?? [];
    return Promise.all([...shared.map((name) => load(`${scripts}/${name}`)), load(path)]);
  };
}
