/// <reference lib="dom.iterable" />
import type { Page } from '@playwright/test';
import type { Language } from '../school/messages';
import { texts } from './texts';

/** Finds layout faults, such as texts that are cut off or overlap. Describes each fault in one line. */
export const findLayoutFaults = (page: Page): Promise<string[]> =>
  page.evaluate((texts) => {
    const SLACK = 1.5;
    const keys = Object.keys(texts);
    const language = document.documentElement.lang as Language;
    const areas = new Set(keys.map((key) => key.slice(0, key.lastIndexOf('.'))));
    const isKey = (text: string) =>
      // Some translation keys are equal to their English text, so showing such a key is no fault in English.
      (texts[text] && texts[text][language] !== text) ||
      (/^[\w-]+(\.[\w-]+)+$/.test(text) && areas.has(text.slice(0, text.lastIndexOf('.'))));
    const faults = new Set<string>();

    const isVisible = (element: Element) =>
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      // Ignores texts that are only for screen readers, which the app hides with a `clip-path`.
      !element.closest('[inert],[aria-hidden=true],noscript,style,script,[style*="clip-path"]');

    /**
     * Returns "cut" for a box that a parent cuts off, and "outside" for one that is partly outside the
     * window. Scrollable parents don't count, because students can scroll to the rest.
     */
    const findCut = (element: Element, box: DOMRect): string | undefined => {
      let scrollsX = false;
      let scrollsY = false;
      const overhang = Math.max(SLACK, box.height * 0.3);
      for (let ancestor: Element | null = element; ancestor; ancestor = ancestor.parentElement) {
        const { overflowX, overflowY, position } = getComputedStyle(ancestor);
        const scrolls = /auto|scroll/;
        scrollsX ||= scrolls.test(overflowX);
        scrollsY ||= scrolls.test(overflowY);
        if (scrollsX && scrollsY) return;
        const frame = ancestor.getBoundingClientRect();
        if (!scrollsX && /hidden|clip/.test(overflowX)) {
          if (box.left < frame.left - SLACK || box.right > frame.right + SLACK) return 'cut';
        }
        if (!scrollsY && /hidden|clip/.test(overflowY)) {
          if (box.top < frame.top - overhang || box.bottom > frame.bottom + overhang) return 'cut';
        }
        if (position === 'fixed') break;
      }
      if (!scrollsX && (box.left < -SLACK || box.right > innerWidth + SLACK)) return 'outside';
      if (!scrollsY && (box.top < -overhang || box.bottom > innerHeight + overhang))
        return 'outside';
    };

    const root = document.scrollingElement!;
    if (root.scrollWidth > innerWidth + SLACK) faults.add('the page scrolls sideways');

    for (const element of document.querySelectorAll('*')) {
      if (getComputedStyle(element).touchAction !== 'none' || !isVisible(element)) continue;
      let ancestor = element.parentElement;
      while (ancestor && !/auto|scroll/.test(getComputedStyle(ancestor).overflowY))
        ancestor = ancestor.parentElement;
      if (ancestor && ancestor.scrollHeight > ancestor.clientHeight + SLACK)
        faults.add(`no finger scrolls the page from here: ${element.textContent}`);
    }

    const lines: { element: Element; text: string; box: DOMRect }[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const node = walker.currentNode as Text;
      const element = node.parentElement!;
      const text = node.data.trim();
      if (!text || !isVisible(element)) continue;
      if (isKey(text)) faults.add(`bare key: ${text}`);
      if (text === texts['vtapp.shell.screenFailed'][language]) faults.add('its code is missing');
      if (/\$\{|\bundefined\b|\bNaN\b|\[object/.test(text)) faults.add(`unfilled: ${text}`);
      // Skips icons, which are characters of icon fonts.
      if (!/[\p{L}\p{N}]/u.test(text)) continue;
      // A text with a limit of three or more lines is a preview, which may be cut off.
      const isPreview = Number(getComputedStyle(element).webkitLineClamp) >= 3;
      const range = document.createRange();
      range.selectNodeContents(node);
      for (const box of range.getClientRects()) {
        // Skips space characters at the end of a line. They may overflow, because nobody sees them.
        if (box.width <= box.height / 4 || box.height <= 1) continue;
        const cut = findCut(element, box);
        if (!cut) lines.push({ element, text, box });
        else if (!isPreview) faults.add(`${cut}: ${text}`);
      }
      for (const { 0: word, index } of node.data.matchAll(/[\p{L}\p{N}]{5,}/gu)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        const tops = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
        if (tops.size > 1) faults.add(`broken within "${word}": ${text}`);
      }
    }

    for (const element of document.querySelectorAll('[aria-label],[placeholder],[alt],[title]')) {
      for (const name of ['aria-label', 'placeholder', 'alt', 'title']) {
        const text = element.getAttribute(name) ?? '';
        if (isKey(text)) faults.add(`bare key: ${text} (${name})`);
      }
    }
    for (const element of document.querySelectorAll(
      'button,a,input,textarea,select,[role=button],[role=tab],[role=radio],[role=checkbox]',
    )) {
      const box = element.getBoundingClientRect();
      if (!isVisible(element) || box.width <= 1 || box.height <= 1) continue;
      const cut = findCut(element.parentElement!, box);
      const name = element.getAttribute('aria-label') || element.textContent;
      if (cut) faults.add(`${cut}: the control "${name}"`);
      const field = element as HTMLInputElement;
      if (field.scrollWidth > field.clientWidth + SLACK) {
        if (field.value) faults.add(`cut: what is typed into "${name}"`);
        else if (field.placeholder) faults.add(`cut: the placeholder "${field.placeholder}"`);
      }
      const isTextField = element.matches(
        'input:not([type=checkbox],[type=range]),textarea,select',
      );
      if (isTextField && innerWidth < 500 && parseFloat(getComputedStyle(element).fontSize) < 16)
        faults.add(`phones would zoom into the field "${name}"`);
    }

    /** Whether `element` has a background, so that the text of `below` can't show through. */
    const hasOwnBackground = (element: Element, below: Element) => {
      for (
        let ancestor: Element | null = element;
        ancestor && !ancestor.contains(below);
        ancestor = ancestor.parentElement
      ) {
        const { backgroundColor, backgroundImage } = getComputedStyle(ancestor);
        if (!/, 0\)$|transparent/.test(backgroundColor) || backgroundImage !== 'none') return true;
      }
      return false;
    };
    /**
     * Whether `element` is scrolled out of view where it would overlap `beside`. This area is between `top` and
     * `bottom`.
     */
    const isScrolledAway = (element: Element, beside: Element, top: number, bottom: number) => {
      for (
        let ancestor: Element | null = element;
        ancestor && !ancestor.contains(beside);
        ancestor = ancestor.parentElement
      ) {
        if (!/auto|scroll/.test(getComputedStyle(ancestor).overflowY)) continue;
        const frame = ancestor.getBoundingClientRect();
        if (top > frame.bottom - SLACK || bottom < frame.top + SLACK) return true;
      }
      return false;
    };
    lines.forEach((one, index) => {
      for (const other of lines.slice(index + 1)) {
        if (one.element === other.element) continue;
        const [a, b] = [one.box, other.box];
        const width = Math.min(a.right, b.right) - Math.max(a.left, b.left);
        const height = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
        if (width < 3 || height < Math.min(a.height, b.height) * 0.35) continue;
        if (
          hasOwnBackground(other.element, one.element) ||
          hasOwnBackground(one.element, other.element)
        )
          continue;
        const top = Math.max(a.top, b.top);
        const bottom = Math.min(a.bottom, b.bottom);
        if (isScrolledAway(one.element, other.element, top, bottom)) continue;
        if (isScrolledAway(other.element, one.element, top, bottom)) continue;
        faults.add(`"${one.text}" and "${other.text}" overlap`);
      }
    });
    return [...faults];
  }, texts);
