import './src/start/globals';
import { register } from './src/start/register';

// The gallery and the benchmark's control page have builds of their own. In the students' build, the bundler
// removes these two branches.
if (process.env.EXPO_PUBLIC_GALLERY) {
  register(require('./gallery').Gallery);
} else if (process.env.EXPO_PUBLIC_CONTROL) {
  // Registers the control page in Expo's default way. The benchmark compares the app's start with it.
  require('expo').registerRootComponent(require('./bench/ControlPage').ControlPage);
} else {
  // Importing this module sends the first requests, while browsers still load the rest of the app.
  const { waitForStartupQueries } = require('./src/start/startup-queries');
  register(require('./src/start/App').App, waitForStartupQueries);
}
