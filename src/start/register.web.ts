import { createElement, type ComponentType } from 'react';

/** Renders the root component, once `wait` has resolved. */
export const register = (root: ComponentType, wait: () => Promise<unknown> = async () => {}) => {
  const waiting = wait();
  // Loads React's renderer while `wait` is pending, so that it doesn't delay the first page.
  const { createRoot } = require('react-dom/client');
  const rootElement = document.getElementById('root')!;
  waiting.then(() => createRoot(rootElement).render(createElement(root)));
};
