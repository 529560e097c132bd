import { onlineManager } from '@tanstack/react-query';
import { createContext, useContext, useEffect, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { LateImage } from './LateImage';

/** Hears of each picture that can't be had, with the way to ask for it again, until it comes or goes. */
export const LostPictures = createContext((_tryAgain: () => void) => () => {});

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
  const lose = useContext(LostPictures);
  useEffect(() => {
    if (!isLost) return;
    const tryAgain = () => setState((last) => ({ tries: last.tries + 1, isLost: false }));
    const find = lose(tryAgain);
    const forget = onlineManager.subscribe((isOnline) => isOnline && tryAgain());
    return () => {
      find();
      forget();
    };
  }, [isLost, lose]);
  const Picture = isLate ? LateImage : Image;
  return (
    <Picture
      {...image}
      // Browsers' images know no `alt`.
      aria-label={image.alt}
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
