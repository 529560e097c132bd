import { messagesIn } from '../../school/messages';
import { builtInTexts } from './built-in-texts';

test('a build takes along every text that the school has', () => {
  expect(builtInTexts('tr')).toEqual(messagesIn('tr'));
});
