import { formatMillisecondsToAudioTime, Slider, type SoundControls } from '@talkvane/lesson-player';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { MD2Colors } from 'react-native-paper';
import { BodyText, FontAwesomeProSolid, useColors } from '../../../ui';
import { PlayerButton } from './PlayerButton';
import { PlayerImage } from './PlayerImage';

type Props = Pick<
  SoundControls,
  'status' | 'sliderValue' | 'setProgress' | 'isSlow' | 'toggleSlow'
> & {
  imageUrl?: string | null;
  isDisabled: boolean;
  toggle: () => void;
  style?: StyleProp<ViewStyle>;
};

const Time = ({ of }: { of?: number }) => (
  <BodyText size="small" style={styles.time}>
    {of === undefined ? '--' : formatMillisecondsToAudioTime(of)}
  </BodyText>
);

export const FullPlayer = ({
  imageUrl,
  status,
  isDisabled,
  sliderValue,
  setProgress,
  toggle,
  isSlow,
  toggleSlow,
  style,
}: Props) => {
  const { t } = useTranslation();
  const { primary } = useColors();
  const { isLoaded } = status;
  return (
    <View style={[styles.frame, style]}>
      <PlayerImage url={imageUrl} />
      <View style={styles.row}>
        <PlayerButton
          loaded={isLoaded}
          error={isDisabled}
          playing={!!status.isPlaying}
          toggle={toggle}
        />
        <View style={styles.progress}>
          <Slider
            value={sliderValue}
            onRelease={setProgress}
            disabled={isDisabled || !isLoaded}
            accessibilityLabel={t('lp.audio.position')}
            color={primary}
            trackColor={MD2Colors.grey300}
          />
          {isLoaded && (
            <View style={styles.times}>
              <Time of={status.positionMillis} />
              <Time of={status.durationMillis} />
            </View>
          )}
        </View>
        <Pressable
          role="switch"
          aria-checked={isSlow}
          accessibilityLabel={t('lp.audio.slow')}
          disabled={!isLoaded}
          onPress={toggleSlow}
          style={styles.slow}
        >
          <FontAwesomeProSolid name="turtle" size={18} color={isSlow ? primary : 'black'} />
        </Pressable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    height: 300,
    justifyContent: 'center',
    padding: 15,
    borderWidth: 3,
    borderRadius: 15,
    borderColor: MD2Colors.grey200,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  progress: { flex: 1 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -4 },
  time: { fontVariant: ['tabular-nums'] },
  slow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
