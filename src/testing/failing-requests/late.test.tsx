import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectToSchool, respondLate } from '../../../school/testing';
import { useTeacherFeedbackApi } from '../../progress/feedback/useTeacherFeedbackApi';
import { useLiveClassSurveyApi } from '../../live-classes/survey/useLiveClassSurveyApi';
import { useEditProfile } from '../../profile/edit/useEditProfile';
import {
  CategoriesType,
  useAppUserFeedbackApi,
} from '../../profile/feedback/useAppUserFeedbackApi';
import { createAppWrapper } from '../createAppWrapper';

test('surveys, feedback, and passwords that the server accepts after 25 seconds count as sent', async () => {
  connectToSchool();
  const useSenders = () => ({
    ...useAppUserFeedbackApi(),
    ...useEditProfile(),
    ...useTeacherFeedbackApi(),
    ...useLiveClassSurveyApi(),
  });
  const { result } = renderHook(useSenders, { wrapper: createAppWrapper().wrapper });
  await waitFor(() => expect(result.current).toBeTruthy());
  const { sendFeedback, patchProfile, submitFeedbackSurvey, saveSurvey } = result.current;
  // Responds as if the change had failed. After a successful change, the app would also refetch the profile,
  // and this request would time out.
  respondLate({ error: 'FAILED' });
  const results = await act(() =>
    Promise.allSettled([
      sendFeedback(CategoriesType.BUG, 'It hangs'),
      // Resolves to the server's response, or to `null` if the request times out.
      patchProfile({ newPassword: 'secret22' }),
      submitFeedbackSurvey(7012, []),
      saveSurvey(1, []),
    ]),
  );
  expect(results).toEqual(Array(4).fill({ status: 'fulfilled', value: expect.anything() }));
});
