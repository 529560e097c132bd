import { QueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LoginPage,
  LoginPageTemplate,
  RecoverError,
  RecoverPasswordPage,
  RecoverSuccess,
  RecoverUsernamePage,
  VTButton,
  VTText,
} from '@talkvane/components';
import { EnvironmentProvider, LoginProvider, useLoginContext } from '@talkvane/providers';
import {
  HttpClientInterceptor,
  isTeacherProfile,
  PersonProfileService,
  teacherPortalAuthentication,
  vtSsoCookieStorage,
} from '@talkvane/services';

export const group = 'Kit';
export const title = 'Portal log-in';

/**
 * The access token. Also stored here, because `LoginProvider` fetches the user's profile before it stores the
 * token. That request already needs the token.
 */
let token: string | null = null;
const storage = {
  ...vtSsoCookieStorage,
  get: async () => (token = (await vtSsoCookieStorage.get()) ?? null),
};
HttpClientInterceptor({ get: async () => token }, 'prod');

const queryClient = new QueryClient();
const signIn = async (...credentials: Parameters<typeof teacherPortalAuthentication>) => {
  const response = await teacherPortalAuthentication(...credentials);
  token = response.accessToken ?? null;
  return response;
};

const Portal = () => {
  const { isInitialized, isLoginSuccess, logout } = useLoginContext();
  const [pageName, setPageName] = useState('login');
  const goTo = (next: string) => () => setPageName(next);
  const toLogin = { backAction: goTo('login'), actionLink: goTo('login') };

  // Clears the token when this page closes, because other gallery pages sign in their own users.
  useEffect(
    () => () => {
      token = null;
    },
    [],
  );

  if (!isInitialized) return null;
  if (isLoginSuccess) {
    return (
      <LoginPageTemplate title="Welcome to the portal" showLogos copyright="© The school">
        <View style={styles.welcome}>
          <VTText>You are signed in.</VTText>
          <VTButton onPress={logout}>Log out</VTButton>
        </View>
      </LoginPageTemplate>
    );
  }
  const pages: Record<string, React.ReactNode> = {
    login: <LoginPage onRecoverPassword={goTo('password')} onRecoverUsername={goTo('username')} />,
    password: (
      <RecoverPasswordPage
        backAction={goTo('login')}
        onError={goTo('error')}
        onSuccess={goTo('password sent')}
      />
    ),
    username: (
      <RecoverUsernamePage
        backAction={goTo('login')}
        onError={goTo('error')}
        onSuccess={goTo('username sent')}
      />
    ),
    'password sent': <RecoverSuccess type="password" {...toLogin} />,
    'username sent': <RecoverSuccess type="username" {...toLogin} />,
    error: <RecoverError {...toLogin} />,
  };
  return pages[pageName];
};

export const Page = () => (
  <View style={styles.window}>
    <EnvironmentProvider env="prod">
      <LoginProvider
        queryClient={queryClient}
        authenticateWithUsernameAndPassword={signIn}
        validateAuthentication={({ accessToken }) =>
          accessToken ? null : 'USERNAME_PASSWORD_FAILED'
        }
        validateAuthorization={isTeacherProfile}
        authDataStorage={storage}
        getProfileById={PersonProfileService.getProfileById}
      >
        <Portal />
      </LoginProvider>
    </EnvironmentProvider>
  </View>
);

const styles = StyleSheet.create({
  window: { width: '100%', minHeight: 680 },
  welcome: { alignItems: 'center', gap: 24 },
});
