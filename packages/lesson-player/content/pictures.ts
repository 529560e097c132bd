import { onlineManager } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { Image } from 'react-native';
import { useSafeState } from '@talkvane/components';
import type { ActivitySlide } from './slide';

type Size = { width: number; height: number };

/** All pictures of a slide, as they are met. */
export const picturesOf = ({ image, imagen, correctImage, steps = [] }: ActivitySlide) =>
  [
    image,
    imagen,
    correctImage,
    ...steps.flatMap((step) => [step?.image, step?.incorrectImage]),
  ].flatMap((address) => address || []);

const MEASURE_AGAIN_MS = [1000, 4000];

/** A picture that was measured before its slide opens has its place there from the start. */
const sizes = new Map<string, Size>();

/** Has a picture and its size come ahead; one that can't be had is asked for again by its slide. */
export const fetchPicture = (imageUrl: string) =>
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
 * A picture's own size, nothing until it is known, and whether the student has waited long enough to
 * be told that it can't be had. It is asked for again when the connection is back.
 */
export const usePicture = (imageUrl = '') => {
  const [size, setSize] = useSafeState<Size>({ width: 0, height: 0 });
  const [lost, setLost] = useSafeState('');
  const [tries, setTries] = useState(0);
  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const measure = async ([wait, ...later]: number[]) => {
      if (!sizes.has(imageUrl)) await fetchPicture(imageUrl);
      const found = sizes.get(imageUrl);
      if (!isCurrent) return;
      if (found) setSize(found);
      else if (wait) timer = setTimeout(() => measure(later), wait);
      setLost(found || later.length ? '' : imageUrl);
    };
    void measure(MEASURE_AGAIN_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [imageUrl, tries, setSize, setLost]);

  const isLost = !!imageUrl && lost === imageUrl;
  const tryAgain = useCallback(() => {
    setLost('');
    setTries((last) => last + 1);
  }, [setLost]);
  useEffect(
    () => (isLost ? onlineManager.subscribe((isOnline) => isOnline && tryAgain()) : undefined),
    [isLost, tryAgain],
  );
  const lose = useCallback(() => setLost(imageUrl), [imageUrl, setLost]);
  return { size: sizes.get(imageUrl) ?? size, isLost, lose, tryAgain };
};
