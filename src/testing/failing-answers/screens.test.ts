import { screens } from './screens';
import { testLines } from './table';

testLines(screens, ['another record']);
