import './older-browsers';
// All of Expo would keep the first page; these two set up the rest of its runtime, and what loads code.
import 'expo/build/winter';
import 'expo/src/async-require/index';
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

// A picture is drawn with its screen, not a frame later. The toolkit promises nobody this name.
if (!ImageLoader.has) throw new Error('The toolkit has no ImageLoader.has any more');
ImageLoader.has = () => true;
