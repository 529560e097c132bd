/** @jest-environment jsdom */
import { renderHook } from '@testing-library/react-native';
import { useBrowserBack } from './useBrowserBack.web';

test('web portals can open modals in browsers without the Navigation API', () => {
  expect('navigation' in window).toBe(false);
  renderHook(() => useBrowserBack(true, () => {}));
});
