import { createContext, useContext, type PropsWithChildren, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { Portal } from 'react-native-paper';
import { i18n, isTranslated } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';

/**
 * Whether texts are English by default, as in lessons. The app's own texts and translations stay in the
 * student's language.
 */
export const EnglishContentContext = createContext(false);

type LanguageProps = Pick<ViewProps, 'accessibilityLanguage'>;

export const getLanguageProps = (language: string): LanguageProps =>
  // Browsers need the prop `lang`, which React Native's types don't know.
  isWebPlatform ? ({ lang: language } as LanguageProps) : { accessibilityLanguage: language };

/**
 * Returns the props that make screen readers pronounce a lesson's texts in the right language. Set them on a
 * button as well as on the text inside it, because browsers and iOS only check the element being read.
 */
export const useLanguageProps = (text?: ReactNode): LanguageProps | undefined => {
  if (!useContext(EnglishContentContext)) return undefined;
  return getLanguageProps(typeof text === 'string' && isTranslated(text) ? i18n.language : 'en');
};

/**
 * Like `useLanguageProps`, but for a `Text`. Also sets `dir="auto"`, which React Native for Web omits from
 * texts with `lang`. `findReplacement` finds texts by this attribute when it moves the keyboard focus.
 */
export const useTextLanguageProps = (text?: ReactNode): LanguageProps | undefined => {
  const languageProps = useLanguageProps(text);
  return languageProps && isWebPlatform
    ? ({ ...languageProps, dir: 'auto' } as LanguageProps)
    : languageProps;
};

/** A `Portal` whose content keeps the value of `EnglishContentContext`. */
export const EnglishContentPortal = ({ children }: PropsWithChildren) => {
  const isEnglishContent = useContext(EnglishContentContext);
  return (
    <Portal>
      <EnglishContentContext value={isEnglishContent}>{children}</EnglishContentContext>
    </Portal>
  );
};
