/** Pronunciation exercises, by their id at the speech-scoring service. */
export const pronunciations: Record<string, { title: string; sentences: string[] }> = {
  'sounds/th-sounds': {
    title: 'Think and this',
    sentences: [
      'I think it is Thursday.',
      'This is my brother.',
      'They thanked their mother and father.',
    ],
  },
  'short-long-i': {
    title: 'Ship or sheep?',
    sentences: [
      'The sheep is on the ship.',
      'Please sit in this seat.',
      'Fill the glass, then feel how cold it is.',
    ],
  },
  'endings/past-ed': {
    title: 'Worked, played, wanted',
    sentences: [
      'She worked late and walked home.',
      'We played cards and listened to music.',
      'He wanted to go, so we waited.',
    ],
  },
  questions: {
    title: 'Questions that rise and fall',
    sentences: ['Are you coming with us?', 'Where do you live?', 'Tea or coffee?'],
  },
};
