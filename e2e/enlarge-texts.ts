/// <reference lib="dom.iterable" />
import type { Page } from 'playwright-core';

/**
 * Draws the texts as phones do whose owner chose the double size: texts and their lines grow, unless
 * a widget sets a limit, while everything else keeps its measures. To be called anew once the
 * screen has drawn more, and after each change of the window's size.
 */
export const enlargeTexts = (page: Page) =>
  page.evaluate(() => {
    type Hook = {
      memoizedState?: unknown;
      queue?: { dispatch?: (state: unknown) => void };
      next?: Hook;
    };
    type Fiber = {
      type: unknown;
      memoizedProps?: {
        allowFontScaling?: boolean;
        maxFontSizeMultiplier?: number | null;
        tintColor?: string;
      };
      memoizedState?: Hook;
      return?: Fiber;
      child?: Fiber;
      sibling?: Fiber;
    };
    const SCALE = 2;
    const fiberOf = (element: Element, kind: string) =>
      Object.entries(element).find(([name]) => name.startsWith(kind))?.[1] as Fiber | undefined;

    const scaleOf = (element: Element) => {
      // Texts within texts follow the outer one.
      let fiber = fiberOf(element.closest('[dir]') ?? element, '__reactFiber$')?.return;
      for (; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
        const props = fiber.memoizedProps ?? {};
        // A phone draws the titles of its bars itself, always in one size.
        if (props.allowFontScaling === false || 'tintColor' in props) return 1;
        const { maxFontSizeMultiplier } = props;
        if (maxFontSizeMultiplier) return Math.min(SCALE, maxFontSizeMultiplier);
      }
      return SCALE;
    };
    const isIcon = (element: Element) =>
      !!element.textContent && !/[^\p{Co}\s]/u.test(element.textContent);

    // What asks for the text size hears of it.
    const waiting = [fiberOf(document.getElementById('root')!, '__reactContainer')];
    while (waiting.length) {
      const fiber = waiting.pop()!;
      const isComponent = typeof fiber.type === 'function' || typeof fiber.type === 'object';
      for (let hook = isComponent ? fiber.memoizedState : undefined; hook; hook = hook.next) {
        const state = hook.memoizedState as { fontScale?: number } | null | undefined;
        if (state?.fontScale === 1) hook.queue?.dispatch?.({ ...state, fontScale: SCALE });
      }
      if (fiber.sibling) waiting.push(fiber.sibling);
      if (fiber.child) waiting.push(fiber.child);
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
