/** Tells when the app, open in another tab of the browser, changes what is stored under a key. */
export const watchOtherTabs = (key: string, onChange: () => void) => {
  const listen = (event: StorageEvent) => {
    if (event.key === key) onChange();
  };
  window.addEventListener('storage', listen);
  return () => window.removeEventListener('storage', listen);
};
