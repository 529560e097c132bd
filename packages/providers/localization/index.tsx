import { preferredLanguageAtom } from '@talkvane/atoms';
import { EnvironmentProvider } from '@talkvane/hooks';
import {
  ENVIRONMENT,
  i18n,
  loadTexts,
  reportError,
  useEmitLanguageSettled,
  type Environment,
} from '@talkvane/platform';
import { hostsConfig } from '@talkvane/services';
import { useSetAtom } from 'jotai';
import { useEffect, type PropsWithChildren, type ReactNode } from 'react';
import { I18nextProvider, useTranslation } from 'react-i18next';
import { View } from 'react-native';

/** Loads texts from a URL, in which "${lng}" stands for the language. */
export const initTranslationWithXHREndpoint = (loadPath: string, language = 'en') =>
  loadTexts(loadPath, language);

type LocalizationProps = PropsWithChildren<{
  loadingComponent?: ReactNode;
  language?: string;
  environment?: Environment;
  endpoint?: string;
}>;

export const LocalizationProvider = ({
  children,
  loadingComponent = <View />,
  language = 'en',
  environment = ENVIRONMENT.PROD,
  endpoint = `${hostsConfig[environment].thirdpartyService}/v1/nls/\${lng}/messages`,
}: LocalizationProps) => {
  useEmitLanguageSettled();
  const { ready } = useTranslation(undefined, { i18n, useSuspense: false });

  useEffect(() => {
    initTranslationWithXHREndpoint(endpoint, language).catch(reportError);
  }, [endpoint, language]);

  return <I18nextProvider i18n={i18n}>{ready ? children : loadingComponent}</I18nextProvider>;
};

type IFrameAppProps = PropsWithChildren<{
  env: Environment;
  language?: string;
  loadingComponent?: ReactNode;
}>;

/** The providers for a screen that another web page embeds in an iframe. */
export const IFrameAppProviders = ({
  children,
  env,
  language,
  loadingComponent,
}: IFrameAppProps) => {
  const setPreferredLanguage = useSetAtom(preferredLanguageAtom);
  useEffect(() => {
    if (language) setPreferredLanguage(language);
  }, [language, setPreferredLanguage]);

  return (
    <EnvironmentProvider env={env}>
      <LocalizationProvider
        language={language}
        environment={env}
        loadingComponent={loadingComponent}
      >
        {children}
      </LocalizationProvider>
    </EnvironmentProvider>
  );
};
