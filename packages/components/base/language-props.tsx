import { createContext, useContext, type PropsWithChildren, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { Portal } from 'react-native-paper';
import { i18n, isTranslated } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';

/** True inside lessons, whose texts are English. The app's own texts and translations are exceptions. */
export const EnglishContentContext = createContext(false);

type LanguageProps = Pick<ViewProps, 'accessibilityLanguage'>;

export const getLanguageProps = (language: string): LanguageProps =>
  // In browsers, the prop is called `lang`, which React Native's types don't know.
  isWebPlatform ? ({ lang: language } as LanguageProps) : { accessibilityLanguage: language };

/**
 * Returns the props that make screen readers pronounce a lesson's texts in the right language. Texts and
 * buttons both need them, because browsers and iOS only check the element that is being read.
 */
export const useLanguageProps = (words?: ReactNode): LanguageProps | undefined => {
  if (!useContext(EnglishContentContext)) return undefined;
  return getLanguageProps(typeof words === 'string' && isTranslated(words) ? i18n.language : 'en');
};

/**
 * Like `useLanguageProps`, but for a `Text`. Restores `dir="auto"`, which React Native for Web changes for
 * texts with `lang`, because `findReplacement` recognizes texts by it.
 */
export const useTextLanguageProps = (words?: ReactNode): LanguageProps | undefined => {
  const languageProps = useLanguageProps(words);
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
