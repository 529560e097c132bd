import { onlineManager } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { Image } from 'react-native';
import { useSafeState } from '@talkvane/components';
import type { ActivitySlide } from './slide';

type Size = { width: number; height: number };

/** The URLs of all images of a slide, in the order in which they appear. */
export const imageUrlsOf = ({ image, imagen, correctImage, steps = [] }: ActivitySlide) =>
  [
    image,
    imagen,
    correctImage,
    ...steps.flatMap((step) => [step?.image, step?.incorrectImage]),
  ].flatMap((url) => url || []);

const RETRY_DELAYS_MS = [1000, 4000];

/** The sizes of loaded images, so that a preloaded image takes up its space from the first render. */
const sizes = new Map<string, Size>();

/** Preloads an image and stores its size. Resolves even if loading fails, because the slide itself retries. */
export const preloadImage = (imageUrl: string) =>
  new Promise<void>((done) => {
    if (sizes.has(imageUrl)) return done();
    Image.getSize(
      imageUrl,
      (width, height) => {
        sizes.set(imageUrl, { width, height });
        done();
      },
      () => done(),
    );
  });

/**
 * Returns an image's original size, which is 0 until the image has loaded. `hasFailed` is true after two failed
 * attempts. When the device is back online, the image is loaded again.
 */
export const useImage = (imageUrl = '') => {
  const [size, setSize] = useSafeState<Size>({ width: 0, height: 0 });
  const [failedUrl, setFailedUrl] = useSafeState('');
  const [tries, setTries] = useState(0);
  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const measure = async ([wait, ...later]: number[]) => {
      if (!sizes.has(imageUrl)) await preloadImage(imageUrl);
      const found = sizes.get(imageUrl);
      if (!isCurrent) return;
      if (found) setSize(found);
      else if (wait) timer = setTimeout(() => measure(later), wait);
      setFailedUrl(found || later.length ? '' : imageUrl);
    };
    void measure(RETRY_DELAYS_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [imageUrl, tries, setSize, setFailedUrl]);

  const hasFailed = !!imageUrl && failedUrl === imageUrl;
  const tryAgain = useCallback(() => {
    setFailedUrl('');
    setTries((last) => last + 1);
  }, [setFailedUrl]);
  useEffect(
    () => (hasFailed ? onlineManager.subscribe((isOnline) => isOnline && tryAgain()) : undefined),
    [hasFailed, tryAgain],
  );
  const markFailed = useCallback(() => setFailedUrl(imageUrl), [imageUrl, setFailedUrl]);
  return { size: sizes.get(imageUrl) ?? size, hasFailed, markFailed, tryAgain };
};
