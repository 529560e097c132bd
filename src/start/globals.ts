// Runs these modules before all others. Phones would otherwise run them only when they are first used. `expo`
// locates the images of over-the-air updates. `updates` and `time-zone` must handle a resume before the app's
// own listeners do.
import 'expo';
import 'intl-pluralrules';
import '@talkvane/platform/updates';
import { Buffer } from 'buffer';
import './time-zone';

// The polyfill for plural rules is for older phones. URLs need none, because Expo brings one.
Object.assign(globalThis, { Buffer });
