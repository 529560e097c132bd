import { StyleSheet, TouchableOpacity } from 'react-native';
import { SPACE_KEY, useSpoken } from '@talkvane/components';
import { Icon, mediaQueryValues, ThemedText, useShortcut, type SizeName } from '../pieces';
import { useColors, type ColorName } from '../provider';
import { useReproduced } from './useReproduced';
import { useSoundContext, type SoundControls } from './useSound';

export const IconPlayerButton = ({
  iconName = 'volume-up',
  colors = 'onPrimary',
  size = 'medium',
}: {
  iconName?: string;
  colors?: ColorName;
  size?: SizeName;
}) => (
  <Icon name={iconName} type="solid" color={useColors()[colors]} size={mediaQueryValues()[size]} />
);

type IconAudioPlayerProps = {
  sound: SoundControls;
  text?: string;
  color?: ColorName;
  fontSize?: SizeName;
  /** Whether the keyboard gets to it, and the space bar plays it too. */
  active?: boolean;
  /** Called a little after the end of the sound. */
  onReproduce?: () => void;
};

/** A loudspeaker and a label; a press plays the sound and never stops it. */
export const IconAudioPlayer = ({
  sound,
  text,
  color = 'onPrimary',
  fontSize = 'medium',
  active = true,
  onReproduce,
}: IconAudioPlayerProps) => {
  useReproduced(sound, onReproduce);
  const spoken = useSpoken(text);
  useShortcut(SPACE_KEY, () => active && sound.listen());
  return (
    <TouchableOpacity
      {...spoken}
      accessibilityRole="button"
      focusable={active}
      onPress={sound.listen}
      style={styles.player}
    >
      <IconPlayerButton colors={color} size={fontSize} />
      <ThemedText type={color} fontSize={fontSize} style={styles.text}>
        {text}
      </ThemedText>
    </TouchableOpacity>
  );
};

/** Plays the sound that the nearest `SoundProvider` holds. */
export const IconAudioPlayerWithContext = (props: Omit<IconAudioPlayerProps, 'sound'>) => (
  <IconAudioPlayer {...props} sound={useSoundContext()} />
);

const styles = StyleSheet.create({
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 15,
  },
  text: { flexShrink: 1 },
});
