import { fireEvent, render, screen } from '@testing-library/react-native';
import { calendarLocalesShortWeek } from './calendar-locales';
import { Calendar } from './Calendar';
import { getLevelUuidFromLevelNumber } from './LevelProgressBar';

test('only days with activity can be pressed', async () => {
  const press = jest.fn();
  render(
    <Calendar
      currentMonth={new Date(2024, 1, 10)}
      selectedDates={[[], [2024, 2, 29]]}
      today={new Date(2024, 1, 29)}
      language="es"
      selectedColor="green"
      onDayPress={press}
    />,
  );
  await screen.findByText('feb 2024');
  expect(screen.getByText('LUN', { includeHiddenElements: true })).toBeOnTheScreen();
  const day = (name: RegExp) => screen.getByRole('button', { name });
  fireEvent.press(day(/28 febrero/));
  fireEvent.press(day(/29 febrero/));
  expect(press.mock.calls).toEqual([[expect.objectContaining({ dateString: '2024-02-29' })]]);
  expect(day(/29 febrero/)).toHaveStyle({ backgroundColor: 'green' });
  expect(day(/29 febrero/)).not.toHaveStyle({ borderWidth: 1 });
});

test('short weekday names start on Sunday and have one letter each', () => {
  expect(calendarLocalesShortWeek.en.dayNamesShort.join('')).toBe('smtwtfs');
});

test.each([
  ['5', 5],
  ['1', 1],
  ['9', 1],
  [undefined, 1],
  [5 as unknown as string, 1],
])('level number %p selects level %i', (text, level) => {
  expect(getLevelUuidFromLevelNumber(text)).toBe(`level.${level}.uuid`);
});
