import './src/start/globals';
import { register } from './src/start/register';

if (process.env.EXPO_PUBLIC_GALLERY) {
  // A build of its own: the bundler drops this branch from what students load.
  register(require('./gallery').Gallery);
} else {
  register(require('./src/start/App').App);
}
