import { useEffect, useState } from 'react';

const PATIENCE_MS = 200;

/** Whether something goes on for long enough to be shown; what ends sooner would only flicker. */
export const useLasting = (isOn: boolean) => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isOn]);
  return isOn && isLate;
};
