import { actions } from './actions';
import { testLines } from './table';

testLines(actions, ['no answer ever']);
