// Imported first, because phones evaluate a module only when it is first used. `expo` tells images where the
// files of an update are. `updates` and `time-zone` must handle the app's return before the app does.
import 'expo';
import 'intl-pluralrules';
import '@talkvane/platform/updates';
import { Buffer } from 'buffer';
import './time-zone';

// URLs need no polyfill, because Expo brings one. Only some older phones need the one for plural rules.
Object.assign(globalThis, { Buffer });
