import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { InterText } from '@talkvane/components';
import { textStyles, useStyledTheme } from '@talkvane/themes';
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
      {!!text && (
        <InterText fontSize={textStyles.body.fontSize} color={color.white}>
          {text}
        </InterText>
      )}
      {children}
    </ChatBox>
  );
};

const styles = StyleSheet.create({ recording: { minWidth: 160 } });
