import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton, InterText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { isRecordingAtom } from '../conversation/atoms';
import { useQueryErrorToast } from '../frame/useQueryErrorToast';
import { useAudio } from '../sound/useAudio';
import { CirclesLoadingAnimation } from './CirclesLoadingAnimation';
import { useChatBotTextToSpeech } from './useChatBotTextToSpeech';

type ButtonProps = Omit<ComponentProps<typeof IconButton>, 'name' | 'children'> & {
  icon: string;
  labelKey: string;
  color?: string;
};

export const ChatMessageButton = ({
  icon,
  labelKey,
  size = 16,
  color: customColor,
  ...rest
}: ButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <IconButton name={icon} size={size} color={customColor ?? color.dark1} hitSlop={10} {...rest}>
      <InterText fontSize={12} color={customColor ?? color.dark3}>
        {t(labelKey)}
      </InterText>
    </IconButton>
  );
};

type ListenProps = Omit<ButtonProps, 'icon' | 'labelKey' | 'onPress'> & { text: string };

export const ChatMessageButtonListen = ({ text, disabled, ...rest }: ListenProps) => {
  const { color } = useStyledTheme();
  const isRecording = useAtomValue(isRecordingAtom);
  const [requestedText, setRequestedText] = useState('');
  const speech = useChatBotTextToSpeech(requestedText);
  useQueryErrorToast(!speech.base64Audio && speech.error, () => setRequestedText(''));
  const { error, isLoading, isPlaying, toggleStartStopSound } = useAudio({
    audioUrl: speech.base64Audio,
  });
  if (speech.isLoading || isLoading) return <CirclesLoadingAnimation color={color.accent} />;
  const press = () => {
    // Refetches the audio after a playback error, because the audio data may be the cause.
    if (error) speech.refetch();
    setRequestedText(text);
    toggleStartStopSound();
  };
  return (
    <ChatMessageButton
      {...rest}
      disabled={disabled || isRecording}
      icon={isPlaying ? 'stop' : 'volume-up'}
      labelKey={
        isPlaying ? 'vtapp.chatbot.message.buttons.stop' : 'vtapp.chatbot.message.buttons.listen'
      }
      onPress={press}
    />
  );
};

type TranslateProps = { isTranslated?: boolean; disabled?: boolean; onPress?: () => void };

export const ChatMessageButtonTranslate = ({ isTranslated = false, ...rest }: TranslateProps) => {
  const { color } = useStyledTheme();
  return (
    <ChatMessageButton
      {...rest}
      icon="language"
      labelKey="vtapp.chatbot.message.buttons.translate"
      color={isTranslated ? color.primary : undefined}
      accessibilityState={{ selected: isTranslated }}
      aria-pressed={isTranslated}
    />
  );
};
