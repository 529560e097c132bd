import './older-browsers';
// Importing all of Expo would delay the first page. These two set up its runtime and lazy loading.
import 'expo/build/winter';
import 'expo/src/async-require/index';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

// Lets an `Image` show its picture at once, not a frame later. `has` is an undocumented function.
if (!ImageLoader.has) throw new Error('The toolkit has no ImageLoader.has any more');
ImageLoader.has = () => true;

// The build moves code that several lazy bundles share out of the first page, see
// `scripts/split-chunks.mjs`. Here it is loaded together with the first bundle that needs it.
const note = document.querySelector('meta[name="shared-code"]')?.getAttribute('content');

if (note) {
  const { scripts, needs } = JSON.parse(note) as {
    scripts: string;
    needs: Record<string, string[]>;
  };
  const runtime = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = runtime.__loadBundleAsync;
  // An undocumented function of Expo. Without it, lazy screens would miss their shared code.
  if (!load) throw new Error('The framework has no __loadBundleAsync any more');
  runtime.__loadBundleAsync = (path) => {
    const shared = needs[path.slice(scripts.length + 1)] ?? [];
    return Promise.all([...shared.map((name) => load(`${scripts}/${name}`)), load(path)]);
  };
}
