import { ComponentsProvider } from '@talkvane/components';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PCTrackBanner } from './PCTrackBanner';

const texts = { image: '', title: 'The job interview', description: '' };

test('a change of the topic needs a confirmation, and is requested once until it has failed', () => {
  const onEnroll = jest.fn(() => new Promise(() => {}));
  const banner = (isLoading: boolean) => (
    <ComponentsProvider>
      <PCTrackBanner
        {...texts}
        recommended={false}
        enrolled={false}
        isEnrolledAnyTrack
        isLoading={isLoading}
        isSettled={!isLoading}
        onBackPress={() => {}}
        onEnroll={onEnroll}
      />
    </ComponentsProvider>
  );
  const pressChoose = () =>
    fireEvent.press(screen.getByRole('button', { name: 'Choose this topic' }));
  const { rerender } = render(banner(false));
  pressChoose();
  const confirm = screen.getByText('Change topic');
  act(() => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  expect(onEnroll).toHaveBeenCalledTimes(1);

  rerender(banner(true));
  pressChoose();
  expect(screen.queryByText('Change topic')).toBeNull();
  rerender(banner(false));
  pressChoose();
  expect(screen.getByText('Change topic')).toBeOnTheScreen();
});
