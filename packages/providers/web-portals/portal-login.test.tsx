import { QueryClient } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EnvironmentProvider, LOGIN_MESSAGES, LoginProvider, useLoginContext } from '..';

const tokenOf = (id: number | undefined) =>
  `x.${Buffer.from(JSON.stringify({ PERSON_ID: id })).toString('base64url')}.x`;

const TEACHER = 1;
const STUDENT = 2;
const UNKNOWN = 3;

const openPortal = async (stored: string | null = null) => {
  const storage = {
    get: jest.fn(async () => stored),
    set: jest.fn(async () => {}),
    remove: jest.fn(async () => {}),
  };
  const queryClient = new QueryClient({
    defaultOptions: { queries: { gcTime: 0 }, mutations: { gcTime: 0 } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <EnvironmentProvider env="prod">
      <LoginProvider
        queryClient={queryClient}
        authenticateWithUsernameAndPassword={async (_environment, username, password) => {
          if (password === 'offline') throw new Error('Network Error');
          if (password !== 'secret') throw 'USERNAME_PASSWORD_FAILED';
          return { accessToken: tokenOf(Number(username)) };
        }}
        validateAuthentication={() => null}
        validateAuthorization={(person) => person.roleDto?.roleType === 'TEACHER'}
        authDataStorage={storage}
        getProfileById={async (_environment, id) => {
          if (id === UNKNOWN) throw new Error('No such person');
          const roleDto = { roleType: id === TEACHER ? 'TEACHER' : 'STUDENT' };
          return { id, roleDto, levelNum: 1, preferredLang: 'en', email: '' };
        }}
      >
        {children}
      </LoginProvider>
    </EnvironmentProvider>
  );
  const { result } = renderHook(useLoginContext, { wrapper });
  expect(result.current.isInitialized).toBe(false);
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  const signIn = async (id: number, password: string, loginError?: string) => {
    await act(() =>
      result.current.loginWithUsernameAndPassword(`${id}`, password).catch(() => undefined),
    );
    await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, loginError }));
  };
  return { result, storage, signIn };
};

test('a teacher signs in after failed attempts, and signs out', async () => {
  const { result, storage, signIn } = await openPortal();
  const welcome = jest.fn();
  act(() => result.current.setOnLoginSuccess(welcome, 'hello'));

  await signIn(TEACHER, 'wrong', LOGIN_MESSAGES.AUTHENTICATION_ERROR);
  await signIn(TEACHER, 'offline', 'Network Error');
  // Students aren't admitted to the portal. A second attempt must show the same error.
  await signIn(STUDENT, 'secret', LOGIN_MESSAGES.AUTHORIZATION_ERROR);
  await signIn(STUDENT, 'secret', LOGIN_MESSAGES.AUTHORIZATION_ERROR);
  await signIn(TEACHER, 'wrong', LOGIN_MESSAGES.AUTHENTICATION_ERROR);
  await signIn(UNKNOWN, 'secret', 'No such person');
  expect(storage.set).not.toHaveBeenCalled();
  expect(welcome).not.toHaveBeenCalled();

  await signIn(TEACHER, 'secret');
  expect(result.current.isLoginSuccess).toBe(true);
  expect(storage.set).toHaveBeenCalledWith(tokenOf(TEACHER), '.school.localhost');
  expect(welcome).toHaveBeenCalledWith('hello');

  act(() => result.current.logout());
  expect(result.current).toMatchObject({ isLoginSuccess: false, isInitialized: true });
  expect(storage.remove).toHaveBeenCalledTimes(1);
});

test.each([
  ['a teacher', TEACHER, true, undefined, 0],
  ['an unauthorized person', STUDENT, null, LOGIN_MESSAGES.AUTHORIZATION_ERROR, 1],
  ['no person', undefined, null, LOGIN_MESSAGES.AUTHORIZATION_ERROR, 1],
])('the stored token of %s is checked', async (_who, id, isLoginSuccess, loginError, removed) => {
  const { result, storage } = await openPortal(tokenOf(id));
  expect(result.current).toMatchObject({ isLoginSuccess, loginError });
  await waitFor(() => expect(storage.remove).toHaveBeenCalledTimes(removed));
});
