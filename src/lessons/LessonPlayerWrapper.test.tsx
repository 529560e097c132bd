import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLessonContext } from '@talkvane/lesson-player';
import { secureStorage } from '@talkvane/platform';
import { connectToSchool } from '../../school/testing';
import { useLoginContext, useProfileContext } from '../session';
import { createAppWrapper } from '../testing';
import LessonPlayerWrapper from './LessonPlayerWrapper';

const school = connectToSchool();
beforeEach(async () => {
  school.reset();
  await secureStorage.removeItem('user');
});

test.each([
  [1, 'pt', { showTranslationButton: true, isTranslationButtonEnabled: true }],
  [1, 'en', { showTranslationButton: true, isTranslationButtonEnabled: false }],
  [2, 'pt', { showTranslationButton: false, isTranslationButtonEnabled: true }],
  [null, 'pt', { showTranslationButton: false, isTranslationButtonEnabled: true }],
])('lesson translations at level %s in language %s', async (levelNum, preferredLang, expected) => {
  school.plan({
    service: 'profile',
    path: '/v1/profile/person/lite/*',
    status: 200,
    body: { id: 1001, levelNum, preferredLang },
  });
  const { wrapper: Around } = createAppWrapper();
  const { result: app } = renderHook(
    () => ({
      login: useLoginContext(),
      profile: useProfileContext(),
      lesson: useLessonContext(),
    }),
    {
      wrapper: ({ children }) => (
        <Around>
          <LessonPlayerWrapper>{children}</LessonPlayerWrapper>
        </Around>
      ),
    },
  );
  await waitFor(() => expect(app.current?.login.hasLoaded).toBe(true));
  expect(app.current.lesson).toMatchObject({ showTranslationButton: false });
  await act(() => app.current.login.loginWithUsernamePasswordAndUserAgent('maria', 'secret'));
  await waitFor(() => expect(app.current.profile.hasLoaded).toBe(true));
  expect(app.current.lesson).toMatchObject(expected);
});
