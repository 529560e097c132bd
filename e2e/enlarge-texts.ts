/// <reference lib="dom.iterable" />
import type { Page } from '@playwright/test';
import { exposeFibers } from './react-fibers';

/**
 * Simulates the font scale of a phone, which only enlarges texts: with `size` 2, texts are twice as large.
 * Has to run again after the screen has rendered more, and after each change of the window's size.
 */
export const enlargeTexts = async (page: Page, size: number) => {
  await exposeFibers(page);
  return page.evaluate((size) => {
    type Hook = {
      memoizedState?: unknown;
      queue?: { dispatch?: (state: unknown) => void };
      next?: Hook;
    };
    const scaleOf = (element: Element) => {
      // Looks up the scale of the outermost text, because nested texts have the same scale.
      let fiber = window.fibers.of(element.closest('[dir=auto]') ?? element)?.return;
      for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
        const props = fiber.memoizedProps ?? {};
        // The titles of headers keep their size, because phones render them natively.
        if (props.allowFontScaling === false || 'tintColor' in props) return 1;
        const { maxFontSizeMultiplier } = props as { maxFontSizeMultiplier?: number };
        if (maxFontSizeMultiplier) return Math.min(size, maxFontSizeMultiplier);
      }
      return size;
    };
    const isIcon = (element: Element) =>
      !!element.textContent && !/[^\p{Co}\s]/u.test(element.textContent);

    // Lays texts out as phones do: long words break, and no text shrinks to make room for others.
    if (!document.getElementById('phone')) {
      const style = Object.assign(document.createElement('style'), { id: 'phone' });
      style.textContent = ':where([dir=auto]) { min-width: 0; max-width: 100%; flex-shrink: 0 }';
      document.head.append(style);
    }

    // Also passes the new font scale to components that read it from `useWindowDimensions`.
    let updated = 0;
    for (const { type, memoizedState } of window.fibers.all()) {
      const isComponent = typeof type === 'function' || typeof type === 'object';
      let hook = isComponent ? (memoizedState as Hook | undefined) : undefined;
      for (; hook; hook = hook.next) {
        const state = hook.memoizedState as { fontScale?: number } | null | undefined;
        if (!state?.fontScale || state.fontScale === size || !hook.queue?.dispatch) continue;
        hook.queue.dispatch({ ...state, fontScale: size });
        updated++;
      }
    }

    const all = [
      ...document.body.querySelectorAll<HTMLElement>('[dir=auto],[dir=auto] *,input,textarea'),
    ].filter((element) => !isIcon(element));
    const fresh = all
      .filter(({ dataset }) => !dataset.ownSize)
      .map((element) => {
        const { fontSize, lineHeight } = getComputedStyle(element);
        const ancestor = element.parentElement!.closest<HTMLElement>('[data-own-size]');
        // An element that was added later may have inherited the larger font size, and must not grow again.
        const hasGrown = ancestor?.style.fontSize === fontSize;
        return {
          element,
          ownSize: hasGrown ? ancestor.dataset.ownSize : `${fontSize} ${lineHeight}`,
        };
      });
    for (const { element, ownSize } of fresh) element.dataset.ownSize = ownSize;

    const due = all
      .map((element) => ({ element, scale: scaleOf(element) }))
      .filter(({ element, scale }) => element.dataset.scale !== `${scale}`);
    for (const { element, scale } of due) {
      const [fontSize, lineHeight] = element.dataset.ownSize!.split(' ').map(parseFloat);
      element.style.setProperty('font-size', `${(fontSize * scale).toFixed(2)}px`);
      if (lineHeight) element.style.setProperty('line-height', `${lineHeight * scale}px`);
      // Removes the maximum width that React Native Paper sets for the label of a text field. It was
      // calculated for the smaller text.
      if (element.style.maxWidth) element.style.maxWidth = 'none';
      element.dataset.scale = `${scale}`;
    }
    return updated + due.length;
  }, size);
};
