import { isWebUrl } from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { useCallbackRef, type VideoEvents } from './player-events';
import { VimeoVideo } from './VimeoVideo';

export const RATIO_16_9 = 1.77777777;
export const RATIO_9_16 = 0.5625;

type VimeoPlayerProps = VideoEvents & {
  /** The URL of the video's player page. */
  src?: string;
  /** The video's width divided by its height. */
  ratio: number;
  autoplay?: boolean;
  autopause?: boolean;
  controls?: boolean;
  loop?: boolean;
};

/** Plays a video from the video host, as wide as its parent. */
export const VimeoPlayer = ({
  src,
  ratio,
  autoplay,
  autopause,
  controls = true,
  loop,
  ...events
}: VimeoPlayerProps) => {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const onError = useCallbackRef(events.onError);
  // Only accepts web URLs, because a "javascript:" URL from the server would run with the app's permissions.
  const isRefused = !!src && !isWebUrl(src);
  useEffect(() => {
    if (isRefused) onError.current?.({ message: 'The video has no web URL' });
  }, [isRefused, onError]);

  if (!src || isRefused) return null;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setSize({ width, height: width / ratio });
  };
  const page = [
    src.includes('?') ? src : `${src}?`,
    ...Object.entries({ autoplay, autopause, loop, controls }).map(
      ([name, on]) => `&${name}=${on ? 1 : 0}`,
    ),
  ].join('');

  return (
    <View style={{ width: '100%', minHeight: size?.height }} onLayout={measure}>
      {size && <VimeoVideo {...events} {...size} src={page} />}
    </View>
  );
};
