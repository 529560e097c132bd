/** The id of the project to which all lessons in this folder belong in the content generator. */
export const project = '12';

/**
 * An activity in the content generator's format. The names of its fields contain the step and the language,
 * as in `line_2_es`. The type of the activity is the part of `templateName` after the last "_". Its files are
 * in `school/media/activities/<elementId>`.
 */
export type ContentRecord = { templateName: string; elementId: string } & Record<string, unknown>;

/** A field in English, with a further field for each translation. */
export const translated = (name: string, en: string, es?: string, pt?: string, tr?: string) =>
  Object.fromEntries(
    Object.entries({
      [name]: en,
      [`${name}_es`]: es,
      [`${name}_pt`]: pt,
      [`${name}_tr`]: tr,
    }).filter(([, text]) => text),
  );

/** The fields of word cards. Each card's image and sound files are named after the last word of its term. */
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
