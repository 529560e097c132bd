import { act, renderHook, waitFor } from '@testing-library/react-native';
import { analytics } from '@talkvane/platform';
import { connectToSchool } from '../../school/testing';
import { environmentAtom, useRemoteConfig } from '../config';
import { useKravelConfigContext } from '../session';
import { createAppWrapper } from '../testing';
import { useAnalytics } from '.';

connectToSchool();

test('staging logs events only if the remote config allows it', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockResolvedValue();
  const { store, wrapper } = createAppWrapper();
  const { result } = renderHook(
    () => ({ ...useAnalytics(), ...useRemoteConfig(), ...useKravelConfigContext() }),
    { wrapper },
  );
  const settle = () => waitFor(() => expect(result.current.loaded).toBe(true));
  await settle();

  await result.current.log('a', { environment: 'mine', level: 2 });
  act(() => store.set(environmentAtom, 'stg'));
  await settle();
  await result.current.log('b');
  act(() => result.current.setRemoteValues({ allowStageAnalytics: true }));
  await result.current.log('c');
  await result.current.logLFA('only for free access');

  expect(logEvent.mock.calls).toEqual([
    ['a', { environment: 'prod', level: 2 }],
    ['c', { environment: 'stg' }],
  ]);
});
