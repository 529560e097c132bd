import { messagesIn } from '../../school/messages';
import { builtInTexts } from './built-in-texts';

test('a build takes along every text that the school has, and none of its links', () => {
  const texts = Object.entries(messagesIn('tr')).filter(([, text]) => !/^https?:/.test(text));
  expect(builtInTexts('tr')).toEqual(Object.fromEntries(texts));
});
