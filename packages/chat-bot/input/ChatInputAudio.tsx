import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, showFailure } from '@talkvane/components';
import { useAnnounced } from '@talkvane/platform';
import { useIsStill, useMoving, useStyledTheme } from '@talkvane/themes';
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

type Props = { maxWidth?: number; disabled?: boolean; onSendAudio: (uri: string) => void };

/** The recorder; it opens to the left over the text field while a question is spoken. */
export const ChatInputAudio = ({ maxWidth = 250, disabled, onSendAudio }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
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
  // A notification can open above the chat: nobody speaks to the tutor there.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', dropRecording), [navigation, dropRecording]);
  const elapsed = recordingStatus?.durationMillis ?? 0;
  const panelWidth = Math.max(Math.min(maxWidth, 400) - 10, 0);

  useEffect(() => setRecording(dispatch, isRecording), [dispatch, isRecording]);

  const openness = Number(isRecording);
  const opacity = useMoving(openness, { duration: 100, delay: isRecording ? 0 : 200 });
  const closeX = useMoving(openness, { duration: 200, delay: isRecording ? 500 : 0 });
  const [width] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  useEffect(() => {
    if (isStill) return width.setValue(openness);
    const opening = Animated.spring(width, {
      toValue: openness,
      damping: 15,
      stiffness: 100,
      mass: 1,
      // A layout width can't move on the native driver.
      useNativeDriver: false,
    });
    opening.start();
    return () => opening.stop();
  }, [openness, isStill, width]);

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
      <Animated.View
        pointerEvents={isRecording ? 'auto' : 'none'}
        aria-hidden={!isRecording}
        style={[styles.panel, { opacity }]}
      >
        <Animated.View
          style={[
            styles.pill,
            {
              backgroundColor: color.primary,
              width: width.interpolate({
                inputRange: [0, 1],
                outputRange: [BUTTON, Math.max(panelWidth, BUTTON)],
              }),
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
            <ChatInputAudioWaves width={panelWidth} isActive={isRecording && !isInterrupted} />
          </View>
        </Animated.View>
        <Animated.View
          style={[
            styles.close,
            {
              transform: [
                { translateX: closeX.interpolate({ inputRange: [0, 1], outputRange: [0, -52] }) },
              ],
            },
          ]}
        >
          {isRecording && (
            <ChatInputButton
              type="close"
              icon="times"
              accessibilityLabel={t('vtapp.chatbot.recording.discard')}
              onPress={() => stopRecording(true)}
            />
          )}
        </Animated.View>
      </Animated.View>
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
