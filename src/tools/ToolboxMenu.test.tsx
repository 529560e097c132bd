import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../navigation/links/navigationRef';
import { ActivitiesRoute, RootRoute, ToolsRoute } from '../navigation/routes';
import { openApp } from '../testing';

test('a tool opens on top of the activity, and Back returns to it with the menu closed', async () => {
  const { currentRoutes } = await openApp({
    as: 'maria',
    at: [RootRoute.ACTIVITIES, ActivitiesRoute.UNIT_INDEX],
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Tools' }));
  fireEvent.press(await screen.findByText('Grammar guide'));
  await waitFor(() =>
    expect(currentRoutes().slice(-2)).toEqual([RootRoute.TOOLS, ToolsRoute.GRAMMAR_GUIDE]),
  );
  act(() => navigationRef.goBack());
  expect(currentRoutes()).toContain(ActivitiesRoute.UNIT_INDEX);
  await waitFor(() => expect(screen.queryByText('Grammar guide')).not.toBeOnTheScreen());
});
