/// <reference lib="dom.iterable" />
import type { Page } from '@playwright/test';
import { showFibers } from './insides';

/**
 * Draws the texts as phones do whose owner chose this size, 2 being the double one: texts and their
 * lines grow, unless a widget sets a limit, while everything else keeps its measures. To be called
 * anew once the screen has drawn more, and after each change of the window's size.
 */
export const enlargeTexts = async (page: Page, size: number) => {
  await showFibers(page);
  return page.evaluate((size) => {
    type Hook = {
      memoizedState?: unknown;
      queue?: { dispatch?: (state: unknown) => void };
      next?: Hook;
    };
    const scaleOf = (element: Element) => {
      // Texts within texts follow the outer one.
      let fiber = window.fibers.of(element.closest('[dir=auto]') ?? element)?.return;
      for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
        const props = fiber.memoizedProps ?? {};
        // A phone draws the titles of its bars itself, always in one size.
        if (props.allowFontScaling === false || 'tintColor' in props) return 1;
        const { maxFontSizeMultiplier } = props as { maxFontSizeMultiplier?: number };
        if (maxFontSizeMultiplier) return Math.min(size, maxFontSizeMultiplier);
      }
      return size;
    };
    const isIcon = (element: Element) =>
      !!element.textContent && !/[^\p{Co}\s]/u.test(element.textContent);

    // Phones break a long word sooner than they let it out, and shrink no text for what stands beside it.
    if (!document.getElementById('phone')) {
      const style = Object.assign(document.createElement('style'), { id: 'phone' });
      style.textContent = ':where([dir=auto]) { min-width: 0; max-width: 100%; flex-shrink: 0 }';
      document.head.append(style);
    }

    // What asks for the text size hears of it.
    let told = 0;
    for (const { type, memoizedState } of window.fibers.all()) {
      const isComponent = typeof type === 'function' || typeof type === 'object';
      let hook = isComponent ? (memoizedState as Hook | undefined) : undefined;
      for (; hook; hook = hook.next) {
        const state = hook.memoizedState as { fontScale?: number } | null | undefined;
        if (!state?.fontScale || state.fontScale === size || !hook.queue?.dispatch) continue;
        hook.queue.dispatch({ ...state, fontScale: size });
        told++;
      }
    }

    const all = [
      ...document.body.querySelectorAll<HTMLElement>('[dir=auto],[dir=auto] *,input,textarea'),
    ].filter((element) => !isIcon(element));
    const fresh = all
      .filter(({ dataset }) => !dataset.ownSize)
      .map((element) => {
        const { fontSize, lineHeight } = getComputedStyle(element);
        const around = element.parentElement!.closest<HTMLElement>('[data-own-size]');
        // What came since then may have taken over the size of the text around it.
        const hasGrown = around?.style.fontSize === fontSize;
        return {
          element,
          ownSize: hasGrown ? around.dataset.ownSize : `${fontSize} ${lineHeight}`,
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
      // The toolkit's labels keep to the width that they had at first.
      if (element.style.maxWidth) element.style.maxWidth = 'none';
      element.dataset.scale = `${scale}`;
    }
    return told + due.length;
  }, size);
};
