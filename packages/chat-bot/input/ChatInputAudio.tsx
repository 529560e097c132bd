import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, showFailure, useIsInFront } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { useStyledTheme } from '@talkvane/themes';
import { isStudentHeardAtom } from '../conversation/cells';
import { between, PresenceGroup, useEntrance, useIsPresent } from '../frame/presence';
import { ChatInputAudioWaves } from '../sound/ChatInputAudioWaves';
import { ChatTimer } from '../sound/ChatTimer';
import { useRecording } from '../sound/useRecording';
import { ChatInputButton } from './ChatInputButton';
import { useChatInputContext } from './ChatInputProvider';
import { Popup } from './Popup';
import { setPopupVisibility, setRecording } from './reducer';

const LONGEST_MS = 60_000;
const SHORTEST_MS = 1000;
const BUTTON = 40;

const GROWTH = { damping: 15, isNative: false };

type PanelProps = { width: number; elapsed: number; isHeard: boolean; onDiscard: () => void };

/** Grows from the button over the text field. */
const RecordingPanel = ({ width, elapsed, isHeard, onDiscard }: PanelProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const opacity = useEntrance({ duration: 100 }, { delay: 200, duration: 100 });
  const growth = useEntrance(GROWTH, GROWTH, false);
  const way = useEntrance({ delay: 500, duration: 200 }, { duration: 200 }, false);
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
            width: between(growth, BUTTON, Math.max(width, BUTTON)),
          },
        ]}
      >
        <View style={styles.time}>
          <ChatTimer durationMillis={elapsed} />
          <BodyText size="small" color={color.white}>
            {' / '}
          </BodyText>
          <ChatTimer durationMillis={LONGEST_MS} />
        </View>
        <View style={styles.waves}>
          <ChatInputAudioWaves width={width} isActive={isHeard} />
        </View>
      </Animated.View>
      <Animated.View style={[styles.close, { transform: [{ translateX: between(way, 0, -52) }] }]}>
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

/** The recorder; it opens to the left over the text field while a question is spoken. */
export const ChatInputAudio = ({ maxWidth = 250, disabled, onSendAudio }: Props) => {
  const { t } = useTranslation();
  const { dispatch, isPopupVisible } = useChatInputContext();
  const {
    startRecording,
    stopRecording,
    dropRecording,
    isRecording,
    isInterrupted,
    isPermissionDenied,
    hasErrorRecording,
    recordingStatus,
  } = useRecording({
    autoStopTimeoutMs: LONGEST_MS,
    onStop: ({ uri }, isDiscarded) => {
      if (!isDiscarded && uri) onSendAudio(uri);
    },
  });
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) dropRecording();
  }, [isInFront, dropRecording]);
  const elapsed = recordingStatus?.durationMillis ?? 0;
  const panelWidth = Math.max(Math.min(maxWidth, 400) - 10, 0);

  const setStudentHeard = useSetAtom(isStudentHeardAtom);
  useEffect(() => {
    setRecording(dispatch, isRecording);
    setStudentHeard(isRecording);
    return () => setStudentHeard(false);
  }, [dispatch, setStudentHeard, isRecording]);

  useEffect(() => {
    if (hasErrorRecording) showFailure();
  }, [hasErrorRecording]);

  const isRefusalShown = isPermissionDenied && !isPopupVisible;
  const help = isRefusalShown && t('permission.microphone.description.mobile');
  const reason =
    isRecording && isInterrupted
      ? t('vtapp.chatbot.recording.interrupted')
      : isRefusalShown && t('permission.microphone.message');
  useAnnounced(reason, help);

  const press = async () => {
    if (isRecording) return stopRecording();
    Keyboard.dismiss();
    // The hints stay to be read aloud, but give way to the reason why nobody listens.
    if (!(await startRecording())) setPopupVisibility(dispatch, false);
  };

  return (
    <View>
      <PresenceGroup>
        {isRecording && (
          <RecordingPanel
            width={panelWidth}
            elapsed={elapsed}
            isHeard={!isInterrupted}
            onDiscard={() => stopRecording(true)}
          />
        )}
      </PresenceGroup>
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
          disabled={disabled || (isRecording && elapsed < SHORTEST_MS)}
          onPress={press}
        />
      </Popup>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', right: 0, top: 0, height: BUTTON },
  pill: {
    height: BUTTON,
    borderRadius: BUTTON / 2,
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
