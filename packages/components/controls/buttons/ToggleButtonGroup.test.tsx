import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ThemeProvider, VtDefaultTheme } from '@talkvane/themes';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonGroup } from './ToggleButtonGroup';

test.each([
  ['one option', false, 'B', ['A', 'A', 'B'], [['A'], [], ['B']]],
  ['the first of a list', false, ['A', 'B'], ['A', 'B'], [[], ['B']]],
  ['several options', true, ['A', 'B'], ['A', 'C'], [['B'], ['B', 'C']]],
])('a group with %s selected reports changes', (_start, multiple, value, presses, reports) => {
  const onChange = jest.fn();
  const own = jest.fn();
  render(
    <ThemeProvider theme={VtDefaultTheme}>
      <ToggleButtonGroup multiple={multiple} value={value} onChange={onChange}>
        <View>
          <ToggleButton label="A" value="A" onChange={own} selected={false} />
        </View>
        {['B', 'C'].map((name) => (
          <ToggleButton key={name} label={name} value={name} />
        ))}
        <ToggleButton label="D" value="D" disabled />
      </ToggleButtonGroup>
    </ThemeProvider>,
  );
  fireEvent.press(screen.getByText('D'));
  presses.forEach((name) => fireEvent.press(screen.getByText(name)));
  expect(own.mock.invocationCallOrder[0]).toBeLessThan(onChange.mock.invocationCallOrder[0]);
  expect(onChange.mock.calls).toEqual(reports.map((report) => [report]));
  const selected = screen.getAllByRole(multiple ? 'checkbox' : 'radio', { checked: true });
  expect(selected).toHaveLength(reports.at(-1)!.length);
});
