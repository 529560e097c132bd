import './polyfills';
// Imports only Expo's runtime and lazy loading, because all of Expo would delay the first page.
import 'expo/build/winter';
import 'expo/src/async-require/index';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

// `Image` shows a source one frame late if `ImageLoader.has` returns false. The function is undocumented, so an
// update may remove it.
if (!ImageLoader.has) throw new Error('react-native-web has no ImageLoader.has');
ImageLoader.has = () => true;

// Loads the shared code of lazy bundles together with the first bundle that needs it.
// `scripts/split-chunks.mjs` moves this code out of the first page's bundle.
const sharedCode = document.querySelector('meta[name="shared-code"]')?.getAttribute('content');

if (sharedCode) {
  const { scripts, needs } = JSON.parse(sharedCode) as {
    scripts: string;
    needs: Record<string, string[]>;
  };
  const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = runtime.__loadBundleAsync;
  // Expo's function for loading lazy bundles is undocumented, so an update may remove it.
  if (!load) throw new Error('Expo has no __loadBundleAsync');
  runtime.__loadBundleAsync = (path) => {
    const shared = needs[path.slice(scripts.length + 1)] ?? [];
    return Promise.all([...shared.map((name) => load(`${scripts}/${name}`)), load(path)]);
  };
}
