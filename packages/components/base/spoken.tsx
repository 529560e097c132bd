import { createContext, useContext, type PropsWithChildren, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { Portal } from 'react-native-paper';
import { areOwnWords, i18n } from '@talkvane/platform';
import { isWebPlatform } from '@talkvane/themes';

/** Whether words are English where neither the app says them nor a lesson brings them as a translation. */
export const AmongEnglish = createContext(false);

type Spoken = Pick<ViewProps, 'accessibilityLanguage'>;

export const spokenIn = (language: string): Spoken =>
  // The toolkit's types don't know what browsers call it.
  isWebPlatform ? ({ lang: language } as Spoken) : { accessibilityLanguage: language };

/**
 * Has screen readers read words in their own language, within a lesson. Browsers and iPhones go by the text
 * or button that they come to, so both kinds of widgets ask.
 */
export const useSpoken = (words?: ReactNode): Spoken | undefined => {
  if (!useContext(AmongEnglish)) return undefined;
  return spokenIn(typeof words === 'string' && areOwnWords(words) ? i18n.language : 'en');
};

/** The same for a text, which browsers would else no longer know from a box by its direction. */
export const useSpokenText = (words?: ReactNode): Spoken | undefined => {
  const spoken = useSpoken(words);
  return spoken && isWebPlatform ? ({ ...spoken, dir: 'auto' } as Spoken) : spoken;
};

/** A portal through which that is known. */
export const SpokenPortal = ({ children }: PropsWithChildren) => {
  const isAmongEnglish = useContext(AmongEnglish);
  return (
    <Portal>
      <AmongEnglish value={isAmongEnglish}>{children}</AmongEnglish>
    </Portal>
  );
};
