import { useEffect, useState, type PropsWithChildren } from 'react';
import { i18n, loadTexts } from '@talkvane/platform';
import { Languages } from './config';
import { PlayerContexts, type PlayerContextProps } from './contexts';
import { playerHostsConfig } from './hosts';
import { LoadingView } from './LoadingView';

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
    if (!environment) return;
    const { thirdpartyService } = playerHostsConfig[environment];
    // The loader puts the language's code in.
    loadTexts(`${thirdpartyService}/nls/\${lng}/messages`, preferredLang).finally(() =>
      setReady(true),
    );
  }, [environment, preferredLang]);

  return isReady ? <PlayerContexts {...props}>{children}</PlayerContexts> : <LoadingView />;
};
