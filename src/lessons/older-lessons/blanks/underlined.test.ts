import { readUnderlined } from './underlined';

test.each([
  ['<p>I <u>am</u> Ana and <u>you</u> are Leo.</p>', ['am', 'you']],
  ['I <u>am</u> not in a paragraph', ['am']],
  ['<ul><li>I <b><u>don&#39;t</u></b> know</li></ul>', ["don't"]],
  ['<p><u>fish &amp;\n chips</u> <u>a <i>hot</i> meal</u></p>', ['fish & chips', 'a hot meal']],
  ['I <u><b>do <u>not</u></b></u> know', ['do not']],
  ['<p><u></u><u> &nbsp;</u><u>left open', ['left open']],
  [undefined, []],
])('the blanks of %s are %j', (html, words) => {
  expect(readUnderlined(html).map(({ text }) => text)).toEqual(words);
});
