import { render, screen } from '@testing-library/react-native';
import { textLook } from './MarkedText';

test('on an iPhone, which adds 3 px within a field, what is typed lies on what is seen', async () => {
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
  const paddingHorizontal = textLook.text.paddingHorizontal - 3;
  expect(screen.getByLabelText('Text')).toHaveStyle({ paddingHorizontal });
});
