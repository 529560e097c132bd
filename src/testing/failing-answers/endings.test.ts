import { endings } from './endings';
import { testLines } from './table';

testLines(endings, ['no answer ever']);
