/** @jest-environment jsdom */
import { renderHook } from '@testing-library/react-native';
import { useFirstFocus } from './useFirstFocus.web';

test('the focus returns to the dialog when an iframe below takes it', async () => {
  document.body.innerHTML = '<iframe></iframe><div><button>Cancel</button></div>';
  const [frame, dialog] = Array.from(document.body.children) as HTMLElement[];
  const content = { current: dialog as never };
  const { rerender } = renderHook((isOpen: boolean) => useFirstFocus(content, isOpen), {
    initialProps: true,
  });
  await Promise.resolve();
  const focusFrame = () => {
    frame.focus();
    window.dispatchEvent(new Event('blur'));
    return document.activeElement;
  };
  expect(focusFrame()).toBe(dialog.firstElementChild);
  // While the dialog fades out, the iframe may take the focus.
  rerender(false);
  expect(focusFrame()).toBe(frame);
});
