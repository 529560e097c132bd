import { isSeen } from '@talkvane/components';

/** What the page in front calls itself. */
export const findTitle = () => [...document.querySelectorAll<HTMLElement>('h1')].find(isSeen);

/** What the page is called in the browser's tabs; without a name of its own, what its title says. */
export const windowTitle = (options?: object) => {
  const title = findTitle();
  const given = options && 'title' in options && options.title;
  const name = given || title?.getAttribute('aria-label') || title?.textContent;
  return name && name !== 'Talkvane' ? `${name as string} · Talkvane` : 'Talkvane';
};
