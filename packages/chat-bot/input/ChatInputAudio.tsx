import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, showErrorToast, useIsScreenFocused } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { useStyledTheme } from '@talkvane/themes';
import { isRecordingAtom } from '../conversation/atoms';
import { AnimatePresence, between, useIsPresent, usePresenceAnimation } from '../frame/presence';
import { ChatInputAudioWaves } from '../sound/ChatInputAudioWaves';
import { ChatTimer } from '../sound/ChatTimer';
import { useRecording } from '../sound/useRecording';
import { ChatInputButton } from './ChatInputButton';
import { useChatInputContext } from './ChatInputProvider';
import { Popup } from './Popup';
import { setPopupVisibility, setRecording } from './reducer';

const MAX_DURATION_MS = 60_000;
const MIN_DURATION_MS = 1000;
const BUTTON_SIZE = 40;

const GROWTH = { damping: 15, isNative: false };

type PanelProps = { width: number; elapsed: number; isActive: boolean; onDiscard: () => void };

/** The timer and sound waves of a recording. Expands from the button over the text field. */
const RecordingPanel = ({ width, elapsed, isActive, onDiscard }: PanelProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const opacity = usePresenceAnimation({ duration: 100 }, { delay: 200, duration: 100 });
  const growth = usePresenceAnimation(GROWTH, GROWTH, false);
  const slide = usePresenceAnimation({ delay: 500, duration: 200 }, { duration: 200 }, false);
  return (
    <Animated.View
      pointerEvents={useIsPresent() ? 'auto' : 'none'}
      style={[styles.panel, { opacity }]}
    >
      <Animated.View
        style={[
          styles.pill,
          {
            backgroundColor: color.primary,
            width: between(growth, BUTTON_SIZE, Math.max(width, BUTTON_SIZE)),
          },
        ]}
      >
        <View style={styles.time}>
          <ChatTimer durationMillis={elapsed} />
          <BodyText size="small" color={color.white}>
            {' / '}
          </BodyText>
          <ChatTimer durationMillis={MAX_DURATION_MS} />
        </View>
        <View style={styles.waves}>
          <ChatInputAudioWaves width={width} isActive={isActive} />
        </View>
      </Animated.View>
      <Animated.View
        style={[styles.close, { transform: [{ translateX: between(slide, 0, -52) }] }]}
      >
        <ChatInputButton
          type="close"
          icon="times"
          accessibilityLabel={t('vtapp.chatbot.recording.discard')}
          onPress={onDiscard}
        />
      </Animated.View>
    </Animated.View>
  );
};

type Props = { maxWidth?: number; disabled?: boolean; onSendAudio: (uri: string) => void };

/** The record button. While the student records, its panel covers the text field to the left. */
export const ChatInputAudio = ({ maxWidth = 250, disabled, onSendAudio }: Props) => {
  const { t } = useTranslation();
  const { dispatch, isPopupVisible } = useChatInputContext();
  const {
    startRecording,
    stopRecording,
    discardRecording,
    isRecording,
    isInterrupted,
    isPermissionDenied,
    hasErrorRecording,
    recordingStatus,
  } = useRecording({
    autoStopTimeoutMs: MAX_DURATION_MS,
    onStop: ({ uri }, isDiscarded) => {
      if (!isDiscarded && uri) onSendAudio(uri);
    },
  });
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) discardRecording();
  }, [isFocused, discardRecording]);
  const elapsed = recordingStatus?.durationMillis ?? 0;
  const panelWidth = Math.max(Math.min(maxWidth, 400) - 10, 0);

  const setIsRecording = useSetAtom(isRecordingAtom);
  useEffect(() => {
    setRecording(dispatch, isRecording);
    setIsRecording(isRecording);
    return () => setIsRecording(false);
  }, [dispatch, setIsRecording, isRecording]);

  useEffect(() => {
    if (hasErrorRecording) showErrorToast();
  }, [hasErrorRecording]);

  const isDenialVisible = isPermissionDenied && !isPopupVisible;
  const help = isDenialVisible && t('permission.microphone.description.mobile');
  const reason =
    isRecording && isInterrupted
      ? t('vtapp.chatbot.recording.interrupted')
      : isDenialVisible && t('permission.microphone.message');
  useAnnounced(reason, help);

  const press = async () => {
    if (isRecording) return stopRecording();
    Keyboard.dismiss();
    // Keeps the hints open while the student records, because some students read one aloud. If the recording
    // fails to start, closes them to make space for the error message.
    if (!(await startRecording())) setPopupVisibility(dispatch, false);
  };

  return (
    <View>
      <AnimatePresence>
        {isRecording && (
          <RecordingPanel
            width={panelWidth}
            elapsed={elapsed}
            isActive={!isInterrupted}
            onDiscard={() => stopRecording(true)}
          />
        )}
      </AnimatePresence>
      <Popup
        isVisible={!!reason}
        popupPosition="top-left"
        popupStyle={{ width: Math.min(maxWidth, 300) }}
        popupContent={
          <View accessibilityRole="alert" style={styles.reason}>
            <BodyText>{reason}</BodyText>
            {help && <BodyText size="small">{help}</BodyText>}
          </View>
        }
      >
        <ChatInputButton
          type="audio"
          icon={isRecording ? 'telegram-plane' : 'microphone'}
          accessibilityLabel={t(
            isRecording ? 'vtapp.chatbot.recording.send' : 'vtapp.chatbot.recording.start',
          )}
          disabled={disabled || (isRecording && elapsed < MIN_DURATION_MS)}
          onPress={press}
        />
      </Popup>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', right: 0, top: 0, height: BUTTON_SIZE },
  pill: {
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingRight: 52,
    gap: 12,
  },
  time: { flexDirection: 'row', alignItems: 'center' },
  waves: { flex: 1, overflow: 'hidden', alignItems: 'flex-end' },
  close: { position: 'absolute', left: 0, top: 0 },
  reason: { gap: 4, padding: 14 },
});
