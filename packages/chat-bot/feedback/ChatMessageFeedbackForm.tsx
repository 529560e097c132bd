import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { BodyText, Icon, RadioList, Textarea, VTButton } from '@talkvane/components';
import { isWebPlatform, useStyledTheme, useAnimatedTo } from '@talkvane/themes';
import type { FeedbackStatus } from '../conversation/message';
import { ChatFeedbackOptions, type ChatFeedbackOption } from '../protocol/feedback';
import { RateNegativeContainerAnimation } from './frames';
import type { ChatFeedbackTarget } from './target';

export const feedbackItems = [
  { label: 'vtapp.chatbot.feedback.option1', value: ChatFeedbackOptions.HARMFUL },
  { label: 'vtapp.chatbot.feedback.option2', value: ChatFeedbackOptions.NOT_TRUE },
  { label: 'vtapp.chatbot.feedback.option3', value: ChatFeedbackOptions.NOT_HELPFUL },
  { label: 'vtapp.chatbot.feedback.option4', value: ChatFeedbackOptions.OTHER },
];

type RateButtonProps = {
  buttonStatus: FeedbackStatus;
  feedbackStatus?: FeedbackStatus;
  onPress: (status: FeedbackStatus) => void;
};

export const ChatMessageFeedbackRateButton = ({
  buttonStatus,
  feedbackStatus,
  onPress,
}: RateButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const isGood = buttonStatus === 'POSITIVE';
  const isChosen = feedbackStatus === buttonStatus;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isGood ? 'vtapp.chatbot.feedback.good' : 'vtapp.chatbot.feedback.bad')}
      accessibilityState={{ selected: isChosen }}
      aria-pressed={isChosen}
      disabled={!!feedbackStatus}
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={() => onPress(buttonStatus)}
      style={[styles.thumb, !!feedbackStatus && !isChosen && styles.unchosen]}
    >
      <Icon
        name={isGood ? 'thumbs-up' : 'thumbs-down'}
        type="solid"
        size={22}
        color={color.primary}
      />
    </Pressable>
  );
};

type RateProps = {
  feedbackStatus?: FeedbackStatus;
  setFeedbackStatus: (status: FeedbackStatus) => void;
};

export const ChatMessageFeedbackRate = ({ feedbackStatus, setFeedbackStatus }: RateProps) => {
  const { t } = useTranslation();
  return (
    <View style={styles.rate}>
      <BodyText
        size="row"
        // Browsers don't support `adjustsFontSizeToFit`, so the title may take a second line.
        numberOfLines={isWebPlatform ? undefined : 1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        style={styles.title}
      >
        {t('vtapp.chatbot.feedback.title')}
      </BodyText>
      {(['POSITIVE', 'NEGATIVE'] as const).map((status) => (
        <ChatMessageFeedbackRateButton
          key={status}
          buttonStatus={status}
          feedbackStatus={feedbackStatus}
          onPress={setFeedbackStatus}
        />
      ))}
    </View>
  );
};

type ReasonsProps = {
  description: string;
  option?: ChatFeedbackOption;
  setOption: (option: ChatFeedbackOption) => void;
  setDescription: (text: string) => void;
  onSaveChatFeedback: () => void;
};

export const ChatMessageFeedbackReasons = ({
  description,
  option,
  setOption,
  setDescription,
  onSaveChatFeedback,
}: ReasonsProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <RateNegativeContainerAnimation>
      <RadioList
        items={feedbackItems}
        type="secondary"
        value={option}
        itemStyle={[styles.reason, { borderColor: color.border }]}
        onSelectionChanged={setOption}
      />
      <Textarea
        value={description}
        onChangeText={setDescription}
        placeholder={t('vtapp.chatbot.feedback.placeholder', { defaultValue: '' })}
        style={[styles.textarea, { backgroundColor: color.white, borderColor: color.border }]}
      />
      <VTButton type="accent" style={styles.send} onPress={onSaveChatFeedback}>
        {t('vtapp.chatbot.feedback.button')}
      </VTButton>
    </RateNegativeContainerAnimation>
  );
};

/** The form's position and width, which align it with the bubble above it. */
export const useChatMessageFeedback = (layout: ChatFeedbackTarget['layout'], inset = 16) => {
  const { x, width } = layout.bubble ?? { x: 0, width: 0 };
  return { bubbleX: x + inset / 2, bubbleWidth: width - inset / 2 };
};

type FormProps = RateProps & ReasonsProps & { layout: ChatFeedbackTarget['layout'] };

/** The form's minimum width. A short answer's bubble would be too narrow for the list of reasons. */
const MIN_WIDTH = 280;
const EDGE = 8;

export const ChatMessageFeedbackForm = ({
  feedbackStatus,
  setFeedbackStatus,
  layout,
  ...reasons
}: FormProps) => {
  const { color } = useStyledTheme();
  const { bubbleX, bubbleWidth } = useChatMessageFeedback(layout);
  const window = useWindowDimensions();
  const width = Math.min(Math.max(bubbleWidth, MIN_WIDTH), window.width - 2 * EDGE);
  const left = Math.min(bubbleX, window.width - width - EDGE);
  const isNegative = feedbackStatus === 'NEGATIVE';
  const borderRadius = useAnimatedTo(isNegative ? 8 : 20, { duration: 200, isNative: false });
  return (
    <Animated.View
      style={[
        styles.form,
        {
          marginLeft: left - layout.container.x,
          width,
          backgroundColor: color.lightPrimary,
          borderRadius,
        },
      ]}
    >
      <ChatMessageFeedbackRate
        feedbackStatus={feedbackStatus}
        setFeedbackStatus={setFeedbackStatus}
      />
      {isNegative && <ChatMessageFeedbackReasons {...reasons} />}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  form: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 10 },
  rate: { flexDirection: 'row', alignItems: 'center', width: '100%', gap: 16, minHeight: 32 },
  title: { flex: 1 },
  thumb: { padding: 4 },
  unchosen: { opacity: 0.5 },
  reason: { marginTop: 0, paddingVertical: 12, borderTopWidth: 1 },
  textarea: { flex: 1, minHeight: 72, borderWidth: 1, borderRadius: 10, marginTop: 12 },
  send: { alignSelf: 'flex-end', marginTop: 10 },
});
