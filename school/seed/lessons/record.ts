/** All of the school's generated lessons belong to one project of the content service. */
export const project = '12';

/**
 * An activity as the content service keeps it: a flat record, whose member names carry steps,
 * options and languages (`line_2_es`). The text behind the last "_" of `templateName` is its type.
 * Files lie in `school/media/activities`, in a folder named after `elementId`.
 */
export type ContentRecord = { templateName: string; elementId: string } & Record<string, unknown>;

/** A member in English, and its twins in the languages that it was translated into. */
export const told = (name: string, en: string, es?: string, pt?: string, tr?: string) =>
  Object.fromEntries(
    Object.entries({
      [name]: en,
      [`${name}_es`]: es,
      [`${name}_pt`]: pt,
      [`${name}_tr`]: tr,
    }).filter(([, text]) => text),
  );

/** Word cards with what each word means; their files are named after its last part. */
export const wordCards = (words: [word: string, definition: string][]) =>
  Object.fromEntries(
    words.flatMap(([word, definition], index) => {
      const file = word.split(' ').at(-1);
      return Object.entries({
        [`word_${index + 1}`]: word,
        [`wordAudio_${index + 1}`]: `word-${file}.mp3`,
        [`definition_${index + 1}`]: definition,
        [`definitionAudio_${index + 1}`]: `meaning-${file}.mp3`,
        [`image_${index + 1}`]: `${file}.jpg`,
      });
    }),
  );
