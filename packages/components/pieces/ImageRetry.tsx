import { onlineManager } from '@tanstack/react-query';
import { createContext, useContext, useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { LazyImage } from './LazyImage';

/**
 * Called with a retry function for each image that fails to load. The returned function is called when the
 * image is retried or unmounted.
 */
export const FailedImagesContext = createContext((_tryAgain: () => void) => () => {});

type ImageRetryProps = Omit<ImageProps, 'onError'> & {
  numRetries?: number;
  /** For decorative images with a URL, which may be outside the viewport. Browsers load them lazily. */
  isLazy?: boolean;
  /** Called when the image has failed and no retries are left. */
  onLoadFailed?: () => void;
};

/**
 * An image that is requested again when it fails to load, and once more when the device is back online. If
 * the source can change, set a `key`, so that each image gets its own retries.
 */
export const ImageRetry = ({
  numRetries = 2,
  isLazy = false,
  onLoadFailed,
  ...image
}: ImageRetryProps) => {
  const [{ tries, hasFailed }, setState] = useState({ tries: 0, hasFailed: false });
  const reportFailed = useContext(FailedImagesContext);
  useEffect(() => {
    if (!hasFailed) return;
    const tryAgain = () => setState((last) => ({ tries: last.tries + 1, hasFailed: false }));
    const clearFailed = reportFailed(tryAgain);
    const unsubscribe = onlineManager.subscribe((isOnline) => isOnline && tryAgain());
    return () => {
      clearFailed();
      unsubscribe();
    };
  }, [hasFailed, reportFailed]);
  const ImageComponent = isLazy ? LazyImage : Image;
  return (
    <ImageComponent
      {...image}
      // Repeats `alt`, because React Native for Web's `Image` doesn't support it.
      aria-label={image.alt}
      // Remounts the image for each retry, because React Native doesn't repeat a failed request.
      key={`${tries}`}
      onError={() => {
        const hasRetriesLeft = tries < numRetries;
        setState(hasRetriesLeft ? { tries: tries + 1, hasFailed } : { tries, hasFailed: true });
        if (!hasRetriesLeft) onLoadFailed?.();
      }}
    />
  );
};
