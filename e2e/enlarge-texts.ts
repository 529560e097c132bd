/// <reference lib="dom.iterable" />
import type { Page } from '@playwright/test';
import { showFibers } from './insides';

/**
 * Draws the texts as phones do whose owner chose the double size: texts and their lines grow, unless
 * a widget sets a limit, while everything else keeps its measures. To be called anew once the
 * screen has drawn more, and after each change of the window's size.
 */
export const enlargeTexts = async (page: Page) => {
  await showFibers(page);
  return page.evaluate(() => {
    type Hook = {
      memoizedState?: unknown;
      queue?: { dispatch?: (state: unknown) => void };
      next?: Hook;
    };
    const SCALE = 2;
    const scaleOf = (element: Element) => {
      // Texts within texts follow the outer one.
      let fiber = window.fibers.of(element.closest('[dir]') ?? element)?.return;
      for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
        const props = fiber.memoizedProps ?? {};
        // A phone draws the titles of its bars itself, always in one size.
        if (props.allowFontScaling === false || 'tintColor' in props) return 1;
        const { maxFontSizeMultiplier } = props as { maxFontSizeMultiplier?: number };
        if (maxFontSizeMultiplier) return Math.min(SCALE, maxFontSizeMultiplier);
      }
      return SCALE;
    };
    const isIcon = (element: Element) =>
      !!element.textContent && !/[^\p{Co}\s]/u.test(element.textContent);

    // What asks for the text size hears of it.
    for (const { type, memoizedState } of window.fibers.all()) {
      const isComponent = typeof type === 'function' || typeof type === 'object';
      let hook = isComponent ? (memoizedState as Hook | undefined) : undefined;
      for (; hook; hook = hook.next) {
        const state = hook.memoizedState as { fontScale?: number } | null | undefined;
        if (state?.fontScale === 1) hook.queue?.dispatch?.({ ...state, fontScale: SCALE });
      }
    }

    const fresh = [...document.body.querySelectorAll<HTMLElement>('[dir],[dir] *,input,textarea')]
      .filter((element) => !element.dataset.textSize && !isIcon(element))
      .map((element) => {
        const { fontSize, lineHeight } = getComputedStyle(element);
        const around = element.parentElement!.closest<HTMLElement>('[data-text-size]');
        // What came since then may have taken over the size of the text around it.
        const hasGrown = around?.dataset.textSize === fontSize;
        const scale = hasGrown ? 1 : scaleOf(element);
        return {
          element,
          size: parseFloat(fontSize) * scale,
          line: parseFloat(lineHeight) * scale,
        };
      });
    for (const { element, size, line } of fresh) {
      element.style.setProperty('font-size', `${size}px`);
      // The toolkit's labels keep to the width that they had at first.
      if (element.style.maxWidth) element.style.maxWidth = 'none';
      if (line) element.style.setProperty('line-height', `${line}px`);
      element.dataset.textSize = `${size}px`;
    }
    return fresh.length;
  });
};
