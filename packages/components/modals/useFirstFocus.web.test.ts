/** @jest-environment jsdom */
import { renderHook } from '@testing-library/react-native';
import { useFirstFocus } from './useFirstFocus.web';

test('an open dialog takes the focus back from an iframe behind it', async () => {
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
  // A closed dialog doesn't take the focus back, even while it fades out.
  rerender(false);
  expect(focusFrame()).toBe(frame);
});
