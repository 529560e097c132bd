import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { BodyText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { AudioProgressBar, useChatContentStudentAudio } from './AudioProgressBar';
import { ChatBox } from './ChatBox';

type Props = {
  text: string;
  audioUrl?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const Recording = ({ audioUrl }: { audioUrl: string }) => {
  const { status, isLoading, handleAudioPress } = useChatContentStudentAudio(audioUrl);
  return (
    <AudioProgressBar
      durationMillis={status?.durationMillis}
      positionMillis={status?.positionMillis}
      isPlaying={status?.isPlaying}
      isLoading={isLoading}
      style={styles.recording}
      onPress={handleAudioPress}
    />
  );
};

export const ChatContentStudent = ({ text, audioUrl, style, children }: Props) => {
  const { color } = useStyledTheme();
  return (
    <ChatBox side="right" backgroundColor={color.primary} borderColor={color.primary} style={style}>
      {!!audioUrl && <Recording audioUrl={audioUrl} />}
      {!!text && <BodyText color={color.white}>{text}</BodyText>}
      {children}
    </ChatBox>
  );
};

const styles = StyleSheet.create({ recording: { minWidth: 160 } });
