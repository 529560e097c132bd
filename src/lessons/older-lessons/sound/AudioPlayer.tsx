import { useSound } from '@talkvane/lesson-player';
import type { StyleProp, ViewStyle } from 'react-native';
import { FullPlayer } from './FullPlayer';
import { MiniPlayer } from './MiniPlayer';

type Props = {
  url: string | null;
  imageUrl?: string | null;
  /** Shows only the image, without controls. Pressing the image plays the sound. */
  isMini?: boolean;
  style?: StyleProp<ViewStyle>;
};

const REWIND_MS = 200;

const Player = ({ url, isMini = false, ...look }: Props) => {
  const sound = useSound({ url: url ?? undefined });
  const { status, duration } = sound;
  const toggle = () => {
    if (status.isPlaying) return sound.pause();
    const from = Math.max(0, (status.positionMillis ?? 0) - REWIND_MS);
    if (duration) sound.setProgress(from / duration);
    sound.listen();
  };
  return isMini ? (
    <MiniPlayer {...look} toggle={toggle} isPlaying={!!status.isPlaying} />
  ) : (
    <FullPlayer {...look} {...sound} isDisabled={!url || !!status.error} toggle={toggle} />
  );
};

/** Plays a slide's sound. Remounts for each URL, so that an error of the previous sound disappears. */
export const AudioPlayer = (props: Props) => <Player key={props.url} {...props} />;
