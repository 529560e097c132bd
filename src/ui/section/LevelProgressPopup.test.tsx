import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { LevelProgressPopup, percentText } from './LevelProgressPopup';

test.each([
  [0, '  0 %'],
  [57, ' 57 %'],
  [12.34, '12.3 %'],
  [100, '100 %'],
  [undefined, '  0 %'],
])('%s percent is shown as "%s"', (percentage, text) => {
  expect(percentText(percentage)).toBe(text);
});

test.each([
  ['at the start', 0, 30, 8],
  ['in the middle', 57, 120, 140],
  ['at the end', 100, 200, 226],
])('the bubble is %s of the bar', (_position, percentage, progressBarWidth, left) => {
  render(
    <LevelProgressPopup
      percentage={percentage}
      progressBarWidth={progressBarWidth}
      normalOffset={null}
    />,
  );
  const bubble = screen.getByText(/%/).parent?.parent;
  expect(StyleSheet.flatten(bubble?.parent?.props.style)).toMatchObject({
    transform: [{ translateX: left }],
  });
});
