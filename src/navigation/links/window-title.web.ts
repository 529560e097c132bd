import { isVisible } from '@talkvane/components';

/** The heading of the visible page. */
export const findTitle = () => [...document.querySelectorAll<HTMLElement>('h1')].find(isVisible);

/** The title of the browser's tab: the screen's title, or else the page's heading. */
export const windowTitle = (options?: object) => {
  const title = findTitle();
  const given = options && 'title' in options && options.title;
  const name = given || title?.getAttribute('aria-label') || title?.textContent;
  return name && name !== 'Talkvane' ? `${name as string} · Talkvane` : 'Talkvane';
};
