import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { LateImage } from './LateImage';

type ImageRetryProps = Omit<ImageProps, 'onError'> & {
  numRetries?: number;
  /** Decorates what may lie out of sight, with an address. */
  isLate?: boolean;
  /** It can't be had for now. */
  onLost?: () => void;
};

/**
 * A picture that is asked for again when it doesn't load, and once more when the connection is back.
 * Give it a `key` where pictures change.
 */
export const ImageRetry = ({
  numRetries = 2,
  isLate = false,
  onLost,
  ...image
}: ImageRetryProps) => {
  const [{ tries, isLost }, setState] = useState({ tries: 0, isLost: false });
  useEffect(() => {
    if (!isLost) return;
    return onlineManager.subscribe(
      (isOnline) => isOnline && setState((last) => ({ tries: last.tries + 1, isLost: false })),
    );
  }, [isLost]);
  const Picture = isLate ? LateImage : Image;
  return (
    <Picture
      {...image}
      // The toolkit asks again only for an image that is new to it.
      key={`${tries}`}
      onError={() => {
        const hasMore = tries < numRetries;
        setState(hasMore ? { tries: tries + 1, isLost } : { tries, isLost: true });
        if (!hasMore) onLost?.();
      }}
    />
  );
};
