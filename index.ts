import './src/start/globals';
import { register } from './src/start/register';

// Builds of their own: the bundler drops these branches from what students load.
if (process.env.EXPO_PUBLIC_GALLERY) {
  register(require('./gallery').Gallery);
} else if (process.env.EXPO_PUBLIC_CONTROL) {
  // As the framework starts a page: what ours spares must show against it.
  require('expo').registerRootComponent(require('./bench/ControlPage').ControlPage);
} else {
  // The build has browsers run this, and the globals, while the rest still comes.
  const { soonAnswered } = require('./src/start/ahead');
  register(require('./src/start/App').App, soonAnswered);
}
