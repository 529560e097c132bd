import { useEffect, useState, type PropsWithChildren } from 'react';
import { Languages } from './config';
import { PlayerContexts, type PlayerContextProps } from './contexts';
import { playerHostsConfig } from './hosts';
import { LoadingView } from './LoadingView';
import i18n, { initTranslationWithXHREndpoint } from './translation';

/**
 * Mounted once, above all screens that play lessons. Shows a loading indicator until the first texts have
 * loaded. When the language changes later, the screens stay mounted.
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
      // Without an `environment`, the player can't load translations, and uses the host app's.
      i18n.changeLanguage(preferredLang);
    }
  }, [environment, preferredLang]);

  return isReady ? <PlayerContexts {...props}>{children}</PlayerContexts> : <LoadingView />;
};
