import { categoryOf, findLink, pronunciationsOf, titleOf } from './entry';

test.each([
  ['see also big cat', 'big cat', { before: 'see also', after: '' }],
  ['a a b', 'a b', { before: 'a', after: '' }],
  ['a a a b', 'a a b', undefined],
  ['compare with Shore', 'shore', undefined],
])('findLink in "%s" for "%s" returns %j', (marker, link, expected) => {
  const found = findLink(marker, link);
  expect(found).toEqual(expected);
});

test('each phonetic spelling is listed once, with its last audio file', () => {
  const entry = (phoneticSpelling: string, audioFile?: string) => ({
    senses: [],
    pronunciations: [{ phoneticSpelling, audioFile }],
  });
  const lexicalCategory = { id: 'noun', text: 'Noun' };
  expect(
    pronunciationsOf({
      word: 'read',
      lexicalEntries: [
        { text: 'read', lexicalCategory, entries: [entry('riːd', '1'), entry('rɛd', '2')] },
        { text: 'read', lexicalCategory, entries: [entry('riːd', '3'), entry('rɪd')] },
      ],
    }),
  ).toEqual([
    { phoneticSpelling: 'riːd', audioFile: '3' },
    { phoneticSpelling: 'rɛd', audioFile: '2' },
  ]);
});

test.each([
  ['residual', [{ text: 'Plural', type: 'Number' }], 'PLURAL'],
  ['residual', [{ text: '', type: 'Number' }], 'NUMBER'],
  ['noun', [{ text: 'Plural', type: 'Number' }], 'PLURAL NOUN'],
  ['noun', undefined, 'NOUN'],
  ['residual', undefined, ''],
])('a "%s" entry with the features %j has the title "%s"', (id, grammaticalFeatures, title) => {
  const entry = { senses: [], grammaticalFeatures };
  const category = categoryOf({
    text: '',
    lexicalCategory: { id, text: 'Noun' },
    entries: [entry],
  });
  expect(titleOf(entry, category)).toBe(title);
});
