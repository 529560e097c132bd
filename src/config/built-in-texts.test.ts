import { messagesIn } from '../../school/messages';
import { builtInTexts } from './built-in-texts';

test('the built-in texts are all texts of the school except its links', () => {
  const texts = Object.entries(messagesIn('tr')).filter(([, text]) => !/^https?:/.test(text));
  expect(builtInTexts('tr')).toEqual(Object.fromEntries(texts));
});
