import { htmlToMarkdown } from './html';
import { markdownParser } from './Markdown';

test.each([
  ['We <u>always </u>go<u> </u>home', 'We <ins>always</ins> go home'],
  ["I<b>'m</b> Ana, it<i>'s</i> me", 'I<strong>’m</strong> Ana, it<em>’s</em> me'],
  ['<u>don</u><u>&#39;t</u>', '<ins>don</ins><ins>’t</ins>'],
  ['<b>"Hello," </b>she said', '<strong>“Hello,”</strong> she said'],
  ['<i>a <b><b>b</b></b></i>', '<em>a <strong>b</strong></em>'],
  ['<b>Ana:<br>Hi</b>', '<strong>Ana:</strong><br>\n<strong>Hi</strong>'],
])('%s is shown as %s', (html, shown) => {
  expect(markdownParser.render(htmlToMarkdown(html))).toBe(`<p>${shown}</p>\n`);
});
