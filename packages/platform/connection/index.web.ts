/** Tells when the browser loses its connection and when it has one again. */
export const watchConnection = (onChange: (isOnline: boolean) => void) => {
  const tell = () => onChange(navigator.onLine);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};
