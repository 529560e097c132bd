import { act, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, BackHandler } from 'react-native';
import { RootRoute } from '../navigation/routes';
import { openApp } from '../testing';

test("a phone's back button opens the question that ends the chat, and closes it", async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  // The newest listener is asked first.
  const pressBack = () => act(() => void listen.mock.lastCall![1]({} as never));

  const { place } = await openApp({ as: 'maria', at: [RootRoute.CHAT_BOT] });
  await screen.findByPlaceholderText('Write in English');
  pressBack();
  await screen.findByText('Leave the chat?');
  await waitFor(() => expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalled());
  pressBack();
  await waitFor(() => expect(screen.queryByText('Leave the chat?')).toBeNull());
  expect(place()).toContain(RootRoute.CHAT_BOT);
});
