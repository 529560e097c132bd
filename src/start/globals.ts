import 'intl-pluralrules';
import { Buffer } from 'buffer';

// Browsers and phones count plurals, and read addresses, by themselves or with Expo's help; some
// older phones lack the rules for plurals.
Object.assign(globalThis, { Buffer });
