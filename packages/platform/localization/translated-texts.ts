import i18n, { type PostProcessorModule } from 'i18next';

const translatedTexts: Record<string, Set<string>> = {};

/** Remembers that a text is in the app's language, so that screen readers pronounce it correctly. */
export const markTranslated = (text: unknown, language = i18n.language) => {
  if (typeof text === 'string') (translatedTexts[language] ??= new Set()).add(text);
};

/** Whether a text is in the app's language. Most texts of a lesson are in English instead. */
export const isTranslated = (text: string) => !!translatedTexts[i18n.language]?.has(text);

export const markingPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'markTranslated',
  process: (text: string) => {
    markTranslated(text);
    return text;
  },
};
