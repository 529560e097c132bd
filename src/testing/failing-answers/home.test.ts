import { home } from './home';
import { testLines } from './table';

testLines(home, ['another record']);
