import { ageRanges } from '../seed/places';
import { service } from '../service';

export const leads = service('none');

leads.get('/ageranges', (c) => c.json(ageRanges));
