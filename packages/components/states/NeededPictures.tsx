import { useCallback, useState, type ReactNode } from 'react';
import { LostPictures } from '../pieces/ImageRetry';
import { FailedState } from './FailedState';

/** Round pictures without which a question can't be answered: says so above them when one is lost. */
export const NeededPictures = ({ children }: { children: ReactNode }) => {
  const [lost, setLost] = useState<(() => void)[]>([]);
  const lose = useCallback((tryAgain: () => void) => {
    setLost((all) => [...all, tryAgain]);
    return () => setLost((all) => all.filter((one) => one !== tryAgain));
  }, []);
  return (
    <LostPictures value={lose}>
      {!!lost.length && (
        <FailedState picture={null} onRetry={() => lost.forEach((tryAgain) => tryAgain())} />
      )}
      {children}
    </LostPictures>
  );
};
