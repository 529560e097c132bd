// Runs these modules when the app starts. Otherwise phones would run them only when they are first used.
// `expo` comes first, because it finds the images of over-the-air updates.
import 'expo';
import 'intl-pluralrules';
// When the student returns to the app, the listeners of `updates` and `time-zone` must run before all others.
import '@talkvane/platform/updates';
import { Buffer } from 'buffer';
import './time-zone';

Object.assign(globalThis, { Buffer });
