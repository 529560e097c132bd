import { useState } from 'react';
import { Image, type ImageProps } from 'react-native';

type ImageRetryProps = Omit<ImageProps, 'onError'> & { numRetries?: number };

/** A picture that is asked for again when it doesn't load. Give it a `key` where pictures change. */
export const ImageRetry = ({ numRetries = 2, ...image }: ImageRetryProps) => {
  const [retries, setRetries] = useState(0);
  return (
    <Image
      {...image}
      // The toolkit asks again only for an image that is new to it.
      key={`${retries}`}
      onError={() => setRetries((made) => Math.min(made + 1, numRetries))}
    />
  );
};
