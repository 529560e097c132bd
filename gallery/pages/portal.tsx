import { QueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LoginPage,
  LoginPageTemplate,
  RecoverError,
  RecoverPasswordPage,
  RecoverSuccess,
  RecoverUsernamePage,
  VTText,
} from '@talkvane/components';
import { EnvironmentProvider, LoginProvider, useLoginContext } from '@talkvane/providers';
import {
  HttpClientInterceptor,
  isTeacherProfile,
  PersonProfileService,
  teacherPortalAuthentication,
} from '@talkvane/services';

export const group = 'Kit';
export const title = 'Portal log-in';

/** What a portal brings along; this one forgets the token with the page. */
let token: string | null = null;
const memory = {
  get: async () => token,
  set: async (next: string) => {
    token = next;
  },
  remove: async () => {
    token = null;
  },
};
HttpClientInterceptor(memory, 'prod');

const queryClient = new QueryClient();
const signIn = async (...credentials: Parameters<typeof teacherPortalAuthentication>) => {
  const answer = await teacherPortalAuthentication(...credentials);
  // The person's profile is asked for with it.
  token = answer.accessToken ?? null;
  return answer;
};

const Portal = () => {
  const { isLoginSuccess } = useLoginContext();
  const [place, setPlace] = useState('login');
  const goTo = (next: string) => () => setPlace(next);
  const toLogin = { backAction: goTo('login'), actionLink: goTo('login') };

  if (isLoginSuccess) {
    return (
      <LoginPageTemplate title="Welcome to the portal" showLogos copyright="© The school">
        <VTText>You are signed in.</VTText>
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
  return pages[place];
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
        authDataStorage={memory}
        getProfileById={PersonProfileService.getProfileById}
      >
        <Portal />
      </LoginProvider>
    </EnvironmentProvider>
  </View>
);

const styles = StyleSheet.create({ window: { width: '100%', minHeight: 680 } });
