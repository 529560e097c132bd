import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconButton, ProgressBar } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { isRecordingAtom } from '../conversation/atoms';
import { ChatTimer } from '../sound/ChatTimer';
import { useAudio } from '../sound/useAudio';

const UPDATE_INTERVAL_MS = 200;

/** Plays the student's recording, which is downloaded on the first press. */
export const useChatContentStudentAudio = (audioUrl?: string) => {
  const [requestedUrl, setRequestedUrl] = useState('');
  const { status, isLoading, toggleStartStopSound } = useAudio({
    audioUrl: requestedUrl,
    updateIntervalMs: UPDATE_INTERVAL_MS,
  });
  const handleAudioPress = () => {
    if (!audioUrl) return;
    setRequestedUrl(audioUrl);
    toggleStartStopSound();
  };
  return { status, isLoading, handleAudioPress };
};

type Props = {
  durationMillis?: number;
  positionMillis?: number;
  isPlaying?: boolean;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export const AudioProgressBar = ({
  durationMillis,
  positionMillis,
  isPlaying = false,
  isLoading = false,
  style,
  onPress,
}: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const isRecording = useAtomValue(isRecordingAtom);
  return (
    <View style={[styles.row, style]}>
      {isLoading ? (
        <ActivityIndicator size={20} color={color.white} />
      ) : (
        <IconButton
          name={isPlaying ? 'stop' : 'play'}
          solid
          size={18}
          color={color.white}
          hitSlop={10}
          disabled={isRecording}
          accessibilityLabel={t(
            isPlaying ? 'vtapp.chatbot.recording.stop' : 'vtapp.chatbot.recording.play',
          )}
          onPress={onPress}
        />
      )}
      <ProgressBar
        percentage={durationMillis && positionMillis ? positionMillis / durationMillis : 0}
        showPopup={false}
        delay={100}
        barWrapperStyle={[styles.bar, { backgroundColor: color.blueDark }]}
        barStyle={[styles.bar, { backgroundColor: color.white }]}
      />
      <ChatTimer durationMillis={durationMillis} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  bar: { height: 8, borderRadius: 4 },
});
