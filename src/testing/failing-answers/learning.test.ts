import { learning } from './learning';
import { testLines } from './table';

testLines(learning, ['another record']);
