import { translate } from './translation';
import { rules } from './writing-rules';

test.each([
  ['Where is the train station?', '¿Dónde está la estación de tren?'],
  ['My friend Ada', 'Mi amigo Ada'],
  ['My uncle', 'Mi uncle (unknown to the local school: uncle)'],
])('"%s" becomes "%s"', (text, spanish) => expect(translate(text, 'en', 'es')).toBe(spanish));

test.each(['es', 'pt', 'tr'] as const)("the tutor's explanations exist in %s", (language) => {
  const reasons = rules.map(({ why }) => translate(why, 'en', language));
  expect(reasons.filter((reason) => reason.includes('unknown to'))).toEqual([]);
});
