import './older-browsers';
// Imports only Expo's runtime and lazy loading, because all of Expo would delay the first page.
import 'expo/build/winter';
import 'expo/src/async-require/index';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

// Lets `Image` render its source at once, not a frame later. `has` is an undocumented function.
if (!ImageLoader.has) throw new Error('react-native-web has no ImageLoader.has');
ImageLoader.has = () => true;

// Code that several lazy bundles share isn't in the first page's bundle (see `scripts/split-chunks.mjs`). It
// is loaded together with the first bundle that needs it.
const sharedCode = document.querySelector('meta[name="shared-code"]')?.getAttribute('content');

if (sharedCode) {
  const { scripts, needs } = JSON.parse(sharedCode) as {
    scripts: string;
    needs: Record<string, string[]>;
  };
  const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = runtime.__loadBundleAsync;
  // An undocumented function of Expo. Without it, lazy screens would miss their shared code.
  if (!load) throw new Error('Expo has no __loadBundleAsync');
  runtime.__loadBundleAsync = (path) => {
    const shared = needs[path.slice(scripts.length + 1)] ?? [];
    return Promise.all([...shared.map((name) => load(`${scripts}/${name}`)), load(path)]);
  };
}
