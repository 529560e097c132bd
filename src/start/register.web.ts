import { createElement, type ComponentType } from 'react';

/** Draws the root, which may first wait for something. */
export const register = (root: ComponentType, wait: () => Promise<unknown> = async () => {}) => {
  const waiting = wait();
  // Read now, what draws doesn't keep the first page.
  const { createRoot } = require('react-dom/client');
  const ground = document.getElementById('root')!;
  waiting.then(() => createRoot(ground).render(createElement(root)));
};
