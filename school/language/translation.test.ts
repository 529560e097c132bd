import { translate } from './translation';

test.each([
  ['Where is the train station?', '¿Dónde está la estación de tren?'],
  ['My friend Ada', 'Mi amigo Ada'],
  ['My uncle', 'Mi uncle (unknown to the local school: uncle)'],
])('"%s" becomes "%s"', (text, spanish) => expect(translate(text, 'en', 'es')).toBe(spanish));
