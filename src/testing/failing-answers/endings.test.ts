import { endings } from './endings';
import { testLines } from './table';

testLines(endings, ['a failure', 'no answer ever']);
