import './src/start/globals';
import { register } from './src/start/register';

// Builds of their own: the bundler drops these branches from what students load.
if (process.env.EXPO_PUBLIC_GALLERY) {
  register(require('./gallery').Gallery);
} else if (process.env.EXPO_PUBLIC_CONTROL) {
  register(require('./bench/ControlPage').ControlPage);
} else {
  const { App } = require('./src/start/App');
  register(App, require('./src/start/ahead').soonAnswered);
}
