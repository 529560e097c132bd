/** The content generator's project with all lessons in this folder. */
export const project = '12';

/**
 * An activity in the content generator's format. Its fields are flat: their names contain the step, the
 * option and the language, as in `line_2_es`. The type of the activity follows the last "_" in
 * `templateName`. Its files are in the folder `elementId` of `school/media/activities`.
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

/** The fields of word cards. Their files are named after the last word of each term. */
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
