import { StyleSheet, TouchableOpacity } from 'react-native';
import { SPACE_KEY, useLanguageProps } from '@talkvane/components';
import { Icon, mediaQueryValues, ThemedText, useShortcut, type SizeName } from '../pieces';
import { useColors, type ColorName } from '../provider';
import { useOnSoundEnd } from './useOnSoundEnd';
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
  /** If false, the button isn't focusable, and the space bar doesn't play the sound. */
  active?: boolean;
  /** Called shortly after the sound has ended. */
  onReproduce?: () => void;
};

/** A speaker icon with a label. A press always plays the sound and never pauses it. */
export const IconAudioPlayer = ({
  sound,
  text,
  color = 'onPrimary',
  fontSize = 'medium',
  active = true,
  onReproduce,
}: IconAudioPlayerProps) => {
  useOnSoundEnd(sound, onReproduce);
  const languageProps = useLanguageProps(text);
  useShortcut(SPACE_KEY, () => active && sound.listen());
  return (
    <TouchableOpacity
      {...languageProps}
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

/** Plays the sound of the nearest `SoundProvider`. */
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
