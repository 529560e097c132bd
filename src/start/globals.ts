// Phones read a module when it is first used. These are to be there before: Expo tells pictures of newer
// code where they lie, and a restart for it hears of a student's return before the app does, like the clock.
import 'expo';
import 'intl-pluralrules';
import '@talkvane/platform/updates';
import { Buffer } from 'buffer';
import './time-zone';

// Browsers and phones count plurals, and read addresses, by themselves or with Expo's help; some
// older phones lack the rules for plurals.
Object.assign(globalThis, { Buffer });
