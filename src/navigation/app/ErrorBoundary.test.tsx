import { fireEvent, render, screen } from '@testing-library/react-native';
import { restartApp } from '@talkvane/platform';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  restartApp: jest.fn(),
  reportError: jest.fn(),
}));

test('a screen that breaks leaves a way to start again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('no list');
  };
  render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(restartApp).toHaveBeenCalled();
});
