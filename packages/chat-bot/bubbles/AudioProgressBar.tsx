import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconButton, ProgressBar } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { isStudentHeardAtom } from '../conversation/cells';
import { ChatTimer } from '../sound/ChatTimer';
import { useAudio } from '../sound/useAudio';

const REPORT_EVERY_MS = 200;

/** Nothing is downloaded before the student wants to hear it. */
export const useChatContentStudentAudio = (audioUrl?: string) => {
  const [wanted, setWanted] = useState('');
  const { status, isLoading, toggleStartStopSound } = useAudio({
    audioUrl: wanted,
    updateIntervalMs: REPORT_EVERY_MS,
  });
  const handleAudioPress = () => {
    if (!audioUrl) return;
    setWanted(audioUrl);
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
  const isStudentHeard = useAtomValue(isStudentHeardAtom);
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
          disabled={isStudentHeard}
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
