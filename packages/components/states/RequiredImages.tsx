import { useCallback, useState, type ReactNode } from 'react';
import { FailedImagesContext } from '../pieces/ImageRetry';
import { FailedState } from './FailedState';

/**
 * The content of a question with images. If an image fails to load, an error with a retry button appears above
 * the content.
 */
export const RequiredImages = ({ children }: { children: ReactNode }) => {
  const [retries, setRetries] = useState<(() => void)[]>([]);
  const reportFailed = useCallback((tryAgain: () => void) => {
    setRetries((all) => [...all, tryAgain]);
    return () => setRetries((all) => all.filter((one) => one !== tryAgain));
  }, []);
  return (
    <FailedImagesContext value={reportFailed}>
      {!!retries.length && (
        <FailedState image={null} onRetry={() => retries.forEach((tryAgain) => tryAgain())} />
      )}
      {children}
    </FailedImagesContext>
  );
};
