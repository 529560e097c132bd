import { useEffect, useState, type PropsWithChildren } from 'react';
import { Languages } from './config';
import { PlayerContexts, type PlayerContextProps } from './contexts';
import { playerHostsConfig } from './hosts';
import { LoadingView } from './LoadingView';
import i18n, { initTranslationWithXHREndpoint } from './translation';

/**
 * Stands once above every screen that plays lessons. What it holds waits for the first texts only:
 * a language that is changed later never takes a screen away.
 */
export const LessonPlayerProvider = ({
  children,
  ...props
}: PropsWithChildren<PlayerContextProps>) => {
  const { environment, preferredLang = Languages.EN } = props.config;
  const [isReady, setReady] = useState(() => !environment || i18n.isInitialized);

  useEffect(() => {
    if (environment) {
      const { thirdpartyService } = playerHostsConfig[environment];
      initTranslationWithXHREndpoint(thirdpartyService, preferredLang).finally(() =>
        setReady(true),
      );
    } else if (i18n.isInitialized && i18n.hasResourceBundle(preferredLang, 'translation')) {
      // Without a school to ask there are the texts that the host has brought.
      i18n.changeLanguage(preferredLang);
    }
  }, [environment, preferredLang]);

  return isReady ? <PlayerContexts {...props}>{children}</PlayerContexts> : <LoadingView />;
};
