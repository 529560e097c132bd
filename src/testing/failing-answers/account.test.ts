import { account } from './account';
import { testLines } from './table';

testLines(account, ['a failure', 'no answer ever']);
