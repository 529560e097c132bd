import { render, screen } from '@testing-library/react-native';
import { fieldStyles } from './MarkedText';

test('the typed text aligns with the marked text in iOS browsers, which add 3 px inside a field', async () => {
  Object.assign(globalThis, {
    CSS: { supports: (name: string) => name === '-webkit-touch-callout' },
  });
  const { MarkedTextInput } =
    jest.requireActual<typeof import('./MarkedTextInput')>('./MarkedTextInput.web');
  await render(
    <MarkedTextInput
      pieces={[]}
      onChangeText={() => {}}
      placeholder=""
      accessibilityLabel="Text"
    />,
  );
  const paddingHorizontal = fieldStyles.text.paddingHorizontal - 3;
  expect(screen.getByLabelText('Text')).toHaveStyle({ paddingHorizontal });
});
