import { act, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { navigationRef } from '../../navigation/links/navigationRef';
import { RootRoute, ToolsRoute } from '../../navigation/routes';
import { holdAnswers, openApp } from '../../testing';

test('what the student opens while the link is awaited stays, and the tool closes after it', async () => {
  const school = connectToSchool();
  const path = '/v1/edusynch/sso';
  school.plan({ service: 'tools', path, status: 503 });
  const answer = holdAnswers(school, path);
  const at = [RootRoute.TOOLS, ToolsRoute.TEST_PREP];
  const { go, place, queries } = await openApp({ as: 'maria', at, school });
  await waitFor(() => expect(school.arrivals.some((one) => one.path === path)).toBe(true));
  await go([RootRoute.TOAST_DETAIL], { points: 20 });
  answer();
  await waitFor(() =>
    expect(
      queries.getQueryCache().find({ queryKey: ['edusynch-sso'], exact: false })?.state.status,
    ).toBe('error'),
  );
  await act(async () => {});
  expect(place()).toContain(RootRoute.TOAST_DETAIL);

  act(() => navigationRef.goBack());
  await screen.findByText("That didn't work. Please try again.");
  expect(place()).toContain(RootRoute.TAB);
});
