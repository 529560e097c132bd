import { htmlToMarkdown } from './html';
import { markdownParser } from './Markdown';

test.each([
  ['We <u>always </u>go<u> </u>home', 'We <ins>always</ins> go home'],
  ["I<b>'m</b> Ana, it<i>'s</i> me", 'I<strong>’m</strong> Ana, it<em>’s</em> me'],
  ['<u>don</u><u>&#39;t</u>', '<ins>don</ins><ins>’t</ins>'],
  ['<b>"Hello," </b>she said', '<strong>“Hello,”</strong> she said'],
  ['<i>a <b><b>b</b></b></i>', '<em>a <strong>b</strong></em>'],
  [
    '<a href="https://a.test">Ana<b>&#39;s </b>page</a>',
    '<a href="https://a.test">Ana<strong>’s</strong> page</a>',
  ],
  ['<b>Ana</b>\n<i>goes</i>\n home', '<strong>Ana</strong> <em>goes</em> home'],
  ['<b>Ana:<br>Hi</b>', '<strong>Ana:</strong><br>\n<strong>Hi</strong>'],
])('%s is shown as %s', (html, shown) => {
  expect(markdownParser.render(htmlToMarkdown(html))).toBe(`<p>${shown}</p>\n`);
});

test('lists count from where they say, keep their inner lists and end before the next text', () => {
  const html = `Say <u><ol start="10"><li>one<ol><li>two</li></ol></li><li>three</li></ol></u>and go`;
  expect(markdownParser.render(htmlToMarkdown(html)).replaceAll('\n', '')).toBe(
    '<p>Say</p><ol start="10"><li><ins>one</ins><ol><li><ins>two</ins></li></ol></li>' +
      '<li><ins>three</ins></li></ol><p>and go</p>',
  );
});

test.each([
  ['I am<br>you are', 'I am you are'],
  ['<p>I am</p><p>you are</p>', 'I am you are'],
  ['<ul><li>I</li><li>you</li></ul>', 'I you'],
  ['I<b>&#39;m </b><u>here</u>', 'I<strong>’m</strong> <ins>here</ins>'],
])('in a table %s is shown as %s', (cell, shown) => {
  const html = `<table><tr><th>be</th></tr><tr><td>${cell}</td></tr></table>`;
  expect(markdownParser.render(htmlToMarkdown(html))).toContain(`<td>${shown}</td>`);
});
