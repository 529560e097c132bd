import { countries } from '../seed/places';
import { httpError, service } from '../service';

export const location = service('bearer', ['*']);

/** The countries with the most students. "xx" stands for all others. */
location.get('/popularCountries', (c) =>
  c.json([
    { isoCode: 'mx', phone: { vtServicePhone: '+52 55 5010 0142' } },
    { isoCode: 'br', phone: { vtServicePhone: '+55 11 5550 0117' } },
    { isoCode: 'xx', phone: { vtServicePhone: '+1 555 010 0199' } },
    { isoCode: 'co', phone: { vtServicePhone: '+57 601 555 0163' } },
    { isoCode: 'tr', phone: { vtServicePhone: '+90 212 555 01 28' } },
    { isoCode: 'us', phone: { vtServicePhone: '+1 555 010 0100' } },
    { isoCode: 'vn', phone: {} },
  ]),
);

location.get('/countries', (c) => c.json(countries));

location.get('/countries/:id', (c) => {
  const country = countries.find(({ id }) => `${id}` === c.req.param('id'));
  if (!country) throw httpError(404, 'No such country');
  return c.json(country);
});
