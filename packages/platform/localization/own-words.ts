import i18n, { type PostProcessorModule } from 'i18next';

const words: Record<string, Set<string>> = {};

/** Keeps in mind that a text is in a student's language, also where it came with a lesson. */
export const noteOwnWords = (text: unknown, language = i18n.language) => {
  if (typeof text === 'string') (words[language] ??= new Set()).add(text);
};

/** Whether a text is in the student's language, among others that are a lesson's. */
export const areOwnWords = (text: string) => !!words[i18n.language]?.has(text);

export const noting: PostProcessorModule = {
  type: 'postProcessor',
  name: 'noting',
  process: (text: string) => {
    noteOwnWords(text);
    return text;
  },
};
