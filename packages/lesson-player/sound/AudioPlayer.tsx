import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnnounced } from '@talkvane/platform';
import { ThemedText2 } from '../pieces';
import { formatMillisecondsToAudioTime } from './audio-time';
import { PlayerButton, SlowButton } from './buttons';
import { Invitation } from './Invitation';
import { Slider } from './Slider';
import { useReproduced } from './useReproduced';
import { SoundProvider, useSoundContext, type SoundControls } from './useSound';

export type AudioPlayerProps = {
  sound: SoundControls;
  /** The colour of the times, the button while it plays, and the way behind the thumb. */
  activeColor?: string;
  inactiveColor?: string;
  barActiveColor?: string;
  /** The colour of the way before the thumb. */
  barContainerColor?: string;
  isTextProgressVisible?: boolean;
  isSlowButtonVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether the way on waits for the sound, so that students are shown where to press. */
  isAwaited?: boolean;
  /** Called a little after the end of the sound. */
  onReproduce?: () => void;
  /** Called in its place for a sound that can't be had. */
  onMiss?: () => void;
};

const timeText = (time?: number) =>
  time === undefined ? '--' : formatMillisecondsToAudioTime(time);

/** Stands in the bar while the sound can't be had. */
const Failure = ({ color, onRetry }: { color?: string; onRetry: () => void }) => {
  const { t } = useTranslation();
  const message = t('vtapp.kit.failed');
  useAnnounced(message);
  return (
    <View accessibilityRole="alert" style={styles.failure}>
      <ThemedText2 fontSize={14} style={[styles.message, { color }]}>
        {message}
      </ThemedText2>
      <TouchableOpacity accessibilityRole="button" onPress={onRetry} style={styles.retry}>
        <ThemedText2 fontWeightStyle="bold" style={[styles.link, { color }]}>
          {t('vtapp.shell.tryAgain')}
        </ThemedText2>
      </TouchableOpacity>
    </View>
  );
};

/** A bar that plays a sound: button, place, and on request the times and a slower pace. */
export const AudioPlayer = ({
  sound,
  activeColor,
  inactiveColor,
  barActiveColor = activeColor,
  barContainerColor,
  isTextProgressVisible = false,
  isSlowButtonVisible = false,
  containerStyle,
  isAwaited = false,
  onReproduce,
  onMiss,
}: AudioPlayerProps) => {
  const { t } = useTranslation();
  const { url, status, sliderValue, duration, togglePlay, setProgress, tryAgain } = sound;
  useReproduced(sound, onReproduce, onMiss);
  const [isKnown, setKnown] = useState(!isAwaited);
  if (!isKnown && status.isPlaying) setKnown(true);
  const time = (value?: number) => (
    <ThemedText2 fontSize={14} style={[styles.time, { color: activeColor }]}>
      {timeText(value)}
    </ThemedText2>
  );

  // Some slides name no sound.
  if (!url) return null;
  if (status.error) {
    return (
      <View style={[styles.bar, containerStyle]}>
        <Failure color={activeColor} onRetry={tryAgain} />
      </View>
    );
  }
  return (
    <View style={[styles.bar, containerStyle]}>
      {!isKnown && status.isLoaded && <Invitation color={activeColor} />}
      <PlayerButton
        isLoading={!status.isLoaded}
        isPlaying={status.isPlaying}
        activeColor={activeColor}
        inactiveColor={inactiveColor}
        onPress={togglePlay}
      />
      <View style={styles.progress}>
        <Slider
          value={sliderValue}
          onRelease={setProgress}
          disabled={!status.isLoaded}
          accessibilityLabel={t('lp.audio.position')}
          color={barActiveColor}
          trackColor={barContainerColor}
        />
        {isTextProgressVisible && status.isLoaded && (
          <View style={styles.times}>
            {time(status.positionMillis)}
            {time(duration)}
          </View>
        )}
      </View>
      {isSlowButtonVisible && (
        <SlowButton activeColor={activeColor} inactiveColor={inactiveColor} />
      )}
    </View>
  );
};

/** The bar of the sound that the nearest `SoundProvider` holds. */
export const AudioPlayerWithContext = (props: Omit<AudioPlayerProps, 'sound'>) => (
  <AudioPlayer {...props} sound={useSoundContext()} />
);

export const AudioPlayerWithProvider = ({
  url,
  ...props
}: Omit<AudioPlayerProps, 'sound'> & { url?: string }) => (
  <SoundProvider url={url}>
    <AudioPlayerWithContext {...props} />
  </SoundProvider>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  progress: { flex: 1 },
  failure: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 8,
  },
  message: { flexShrink: 1 },
  retry: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 8 },
  link: { textDecorationLine: 'underline' },
  /** Figures of one width, so that the running time doesn't tremble. */
  time: { fontVariant: ['tabular-nums'] },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -4 },
});
