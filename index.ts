import './src/start/globals';
import { register } from './src/start/register';

// The gallery and the bench's control page are builds of their own. The bundler removes these branches from
// the app that students load.
if (process.env.EXPO_PUBLIC_GALLERY) {
  register(require('./gallery').Gallery);
} else if (process.env.EXPO_PUBLIC_CONTROL) {
  // Starts as Expo does by default, so that the bench can compare the app's own start with it.
  require('expo').registerRootComponent(require('./bench/ControlPage').ControlPage);
} else {
  // Sends the first requests. Browsers run this module while the scripts with the rest of the app still load.
  const { waitForStartupQueries } = require('./src/start/startup-queries');
  register(require('./src/start/App').App, waitForStartupQueries);
}
