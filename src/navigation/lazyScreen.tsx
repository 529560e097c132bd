import { useEffect, useState, type ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ErrorScreen, LoadingScreen } from '../ui';

/**
 * A screen whose code is fetched when it is first opened; in the browser it is a bundle of its own.
 * A fetch that fails can be tried again from where the student stands.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> => {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const { t } = useTranslation();
    const [attempt, setAttempt] = useState(1);
    const [failedAttempt, setFailedAttempt] = useState(0);
    const [, setReady] = useState(false);

    useEffect(() => {
      if (Loaded) return;
      load().then(
        (Screen) => {
          Loaded = Screen;
          setReady(true);
        },
        () => setFailedAttempt(attempt),
      );
    }, [attempt]);

    if (Loaded) return <Loaded {...props} />;
    if (failedAttempt < attempt) return <LoadingScreen />;
    return (
      <ErrorScreen
        message={t('vtapp.shell.screenFailed')}
        buttonText={t('vtapp.shell.tryAgain')}
        onPress={() => setAttempt(attempt + 1)}
      />
    );
  };
};
