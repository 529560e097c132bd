import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { useLoginContext } from '../session';
import { createAppWrapper } from '../testing';
import { useReferralProgram } from './useReferralProgram';

connectToSchool();

test("the bonus depends on the student's country, and is formatted in their language", async () => {
  const { wrapper } = createAppWrapper();
  const { result } = renderHook(() => ({ ...useLoginContext(), ...useReferralProgram() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.hasLoaded).toBe(true));
  await act(() => result.current.loginWithUsernamePasswordAndUserAgent('nuno', 'secret'));
  await waitFor(() => expect(result.current.localizedBonusAmount).toBe('150,00 BRL'));
  expect(result.current).toMatchObject({ isElligible: true, isLoadingBonus: false });
});
