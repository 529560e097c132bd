import { actions } from './actions';
import { testLines } from './table';

testLines(actions, ['a failure', 'no answer ever']);
