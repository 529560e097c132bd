import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { RecordingBars, TapGuard } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { useLatest } from '@talkvane/utils';
import { buttonProportionsLarge, centeredRowBox, ThemedText2, type SizeName } from '../../pieces';
import { useColors, type ColorName } from '../../provider';
import { IconPlayerButton, useSoundContext } from '../../sound';
import { useRecord } from './useRecord';

/** Shows that recording isn't possible. If the permission was denied, also mentions the device's settings. */
const MicrophoneError = ({ isPermissionDenied }: { isPermissionDenied: boolean }) => {
  const { t } = useTranslation();
  const title = t('permission.microphone.message');
  const help = t('permission.microphone.description.mobile');
  useAnnounced(title, isPermissionDenied && help);
  return (
    <View accessibilityRole="alert" style={styles.error}>
      <ThemedText2 type="error" fontSize={18} fontWeightStyle="bold" style={styles.centered}>
        {title}
      </ThemedText2>
      {isPermissionDenied && (
        <ThemedText2 type="error" style={styles.centered}>
          {help}
        </ThemedText2>
      )}
    </View>
  );
};

/** Records the student's voice and plays it back. Recording pauses the sound of the nearest `SoundProvider`. */
export const IconAudioRecorder = ({
  index,
  color,
  fontSize,
  isRecorded,
}: {
  /** The step's index. When it changes, the recording is discarded. */
  index: number;
  color?: ColorName;
  fontSize?: SizeName;
  /** Called after each recording, or when recording isn't possible, so that the student can continue. */
  isRecorded?: () => void;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  const { pause } = useSoundContext();
  const { record, stop, play, isRecording, recorded, setRecorded, ...errors } = useRecord();
  const { isPermissionDenied, hasFailed } = errors;
  const onRecorded = useLatest(isRecorded);

  const hasTried = recorded || isPermissionDenied || hasFailed;
  useEffect(() => {
    if (hasTried) onRecorded.current?.();
  }, [hasTried, onRecorded]);
  useEffect(() => {
    if (isRecording) pause();
  }, [isRecording, pause]);
  useEffect(() => setRecorded(false), [index, setRecorded]);

  const button = (iconName: string, label: string, onPress: () => void, isGray = false) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t(label)}
      onPress={onPress}
      style={[
        buttonProportionsLarge,
        styles.button,
        { backgroundColor: isGray ? colors.gray : colors.primary },
      ]}
    >
      <IconPlayerButton iconName={iconName} colors={color} size={fontSize} />
    </TouchableOpacity>
  );

  return (
    <View>
      <View style={[centeredRowBox, styles.row]}>
        {isRecording && (
          <RecordingBars>
            <TapGuard>{button('square', 'lp.recorder.stop', stop)}</TapGuard>
          </RecordingBars>
        )}
        {!isRecording &&
          !recorded &&
          button('microphone', 'lp.recorder.record', record, isPermissionDenied)}
        {!isRecording && recorded && (
          <TapGuard style={centeredRowBox}>
            {button('play', 'lp.recorder.play', play)}
            {button('undo', 'lp.recorder.redo', () => setRecorded(false))}
          </TapGuard>
        )}
      </View>
      {(isPermissionDenied || hasFailed) && (
        <MicrophoneError isPermissionDenied={isPermissionDenied} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { padding: 15 },
  button: {
    borderRadius: 999,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
  },
  error: { gap: 5, paddingHorizontal: 20, paddingBottom: 15 },
  centered: { textAlign: 'center' },
});
