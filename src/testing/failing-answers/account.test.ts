import { account } from './account';
import { testLines } from './table';

testLines(account, ['no answer ever']);
