import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import {
  AboveTabBar,
  ActionDialog,
  Button,
  Colors,
  ErrorScreen,
  ThemedContainer,
  ThemedText,
} from '.';

test('a text has its color from the palette, unless its style sets another', () => {
  render(
    <>
      <ThemedText>plain</ThemedText>
      <ThemedText type="primary">blue</ThemedText>
      <ThemedText type="primary" style={{ color: 'red' }}>
        red
      </ThemedText>
    </>,
  );
  expect(screen.getByText('plain')).toHaveStyle({ color: Colors.onBackground });
  expect(screen.getByText('blue')).toHaveStyle({ color: Colors.primary });
  expect(screen.getByText('red')).toHaveStyle({ color: 'red' });
});

test.each([
  [{}, 1],
  [{ loading: true }, 0],
  [{ disabled: true }, 0],
])('a button with %j calls `onPress` %i times', (props, presses) => {
  const press = jest.fn();
  render(
    <Button onPress={press} {...props}>
      Go
    </Button>,
  );
  fireEvent.press(screen.getByText('Go'));
  expect(press).toHaveBeenCalledTimes(presses);
});

test.each([
  ['outside of the tabs', false, 'additive'],
  ['unless the tab bar does', true, 'off'],
])('a page applies the bottom safe area %s', (_where, isInTab, bottom) => {
  render(
    <AboveTabBar value={isInTab}>
      <ThemedContainer safeArea testID="page" />
    </AboveTabBar>,
  );
  expect(screen.getByTestId('page').props.edges).toMatchObject({ bottom, left: 'additive' });
});

test("the label of an outlined button has the button's color, even if its text style sets another", () => {
  render(
    <Button outline color="#112233" textStyle={{ color: 'red' }}>
      Later
    </Button>,
  );
  expect(screen.getByText('Later')).toHaveStyle({ color: '#112233' });
});

test('an `ActionDialog` renders only the parts that it is given', () => {
  const press = jest.fn();
  const { rerender } = render(
    <ActionDialog message="No feedback" ctaText="Book" onPress={press} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  expect(press).toHaveBeenCalledTimes(1);
  rerender(<ActionDialog title="" message="No notifications" />);
  expect(screen.getByText('No notifications')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('screen readers on phones announce an error once', () => {
  const { rerender } = render(<ErrorScreen />);
  rerender(<ErrorScreen message="No connection" />);
  rerender(<ErrorScreen message="No connection" buttonText="Try again" />);
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  expect(spoken.map(([text]) => text)).toEqual(['No connection']);
});
