import { storage } from '@talkvane/platform';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { useLoginContext } from '../session';
import { createAppWrapper } from '../testing';
import { useGamificationContext } from './GamificationProvider';

test('a failed refetch keeps the game data, and the next student to sign in never sees it', async () => {
  const school = connectToSchool();
  await storage.clear();
  const { result: app } = renderHook(
    () => ({ login: useLoginContext(), game: useGamificationContext() }),
    { wrapper: createAppWrapper().wrapper },
  );
  const signIn = (name: string) =>
    act(() => app.current.login.loginWithUsernamePasswordAndUserAgent(name, 'secret'));
  await waitFor(() => expect(app.current.login.hasLoaded).toBe(true));
  await signIn('joana');
  await waitFor(() => expect(app.current.game.gameProfile?.totalPoints).toBe(905));

  const path = '/v1/game-profiles';
  school.plan({ service: 'gamification', path, status: 500, times: 9 });
  act(() => app.current.game.updateGamificationData());
  await waitFor(() => expect(app.current.game.error).toBeTruthy());
  expect(app.current.game).toMatchObject({
    gameProfile: { totalPoints: 905 },
    hasGamificationError: false,
  });

  await signIn('maria');
  await waitFor(() => expect(app.current.game.hasGamificationError).toBe(true));
  expect(app.current.game.gameProfile).toBeNull();
});
