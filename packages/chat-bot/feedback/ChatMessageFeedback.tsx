import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Window } from '@talkvane/components';
import { useSteadyActions } from '@talkvane/utils';
import { ChatMessage } from '../bubbles/ChatMessage';
import type { ChatBotMessage, FeedbackStatus } from '../conversation/message';
import { useEntrance } from '../frame/presence';
import { ChatFeedbackOptions, type ChatFeedbackOption } from '../protocol/feedback';
import { Blur } from './Blur';
import { ChatMessageFeedbackForm } from './ChatMessageFeedbackForm';
import { FeedbackContainerAnimation, RateContainterAnimation } from './frames';
import { within, type ChatFeedbackTarget } from './target';
import { useChatBotFeedback } from './useChatBotFeedback';

/** The student sees the chosen thumb before the view closes. */
const SHOW_CHOICE_MS = 500;

type Props = {
  chatId: ChatBotMessage['id'];
  layout: ChatFeedbackTarget['layout'];
  message: ChatBotMessage;
  isFeedbackModalOpen: boolean;
  headerHeight: number;
  onCloseFeedbackModal: () => void;
};

/** The rated message above the darkened chat, with a small form below it. */
export const ChatMessageFeedback = ({
  chatId,
  layout: measured,
  message,
  isFeedbackModalOpen,
  headerHeight,
  onCloseFeedbackModal,
}: Props) => {
  const { t } = useTranslation();
  const layout = within(useWindowDimensions().width, measured);
  const { saveChatFeedback } = useChatBotFeedback();
  const [status, setStatus] = useState<FeedbackStatus>();
  const { unsavedFeedback } = message;
  const [option, setOption] = useState(unsavedFeedback?.selected_choices);
  const [description, setDescription] = useState(unsavedFeedback?.description ?? '');
  const isDone = useRef(false);
  const opacity = useEntrance({ duration: 200 }, { delay: 300, duration: 200 }, false);

  const { finish, leave } = useSteadyActions({
    finish: (words?: string, reason: ChatFeedbackOption = ChatFeedbackOptions.OTHER) => {
      if (isDone.current) return;
      isDone.current = true;
      if (status) {
        // The mark on the message tells how it went.
        saveChatFeedback({
          status,
          description: words,
          chat_id: chatId,
          selected_choices: status === 'NEGATIVE' ? reason : undefined,
        }).catch(() => {});
      }
      onCloseFeedbackModal();
    },
    leave: () => finish(),
  });

  useEffect(() => {
    if (status !== 'POSITIVE') return;
    const timer = setTimeout(leave, SHOW_CHOICE_MS);
    return () => clearTimeout(timer);
  }, [status, leave]);

  return (
    <Window
      isOpen={isFeedbackModalOpen}
      onClose={leave}
      animationType="none"
      aria-label={t('vtapp.chatbot.feedback.title')}
    >
      <Blur opacity={opacity} />
      <Pressable
        aria-hidden
        focusable={false}
        tabIndex={-1}
        onPress={leave}
        style={[StyleSheet.absoluteFill, styles.press]}
      />
      <FeedbackContainerAnimation layout={layout} top={headerHeight}>
        <ChatMessage
          message={message}
          isFeedbackMessage
          containerStyle={styles.message}
          onCloseFeedbackModal={leave}
        />
        <RateContainterAnimation>
          <ChatMessageFeedbackForm
            layout={layout}
            feedbackStatus={status}
            setFeedbackStatus={setStatus}
            description={description}
            setDescription={setDescription}
            option={option}
            setOption={setOption}
            onSaveChatFeedback={() => finish(description, option)}
          />
        </RateContainterAnimation>
      </FeedbackContainerAnimation>
    </Window>
  );
};

const styles = StyleSheet.create({
  press: { cursor: 'auto' },
  message: { paddingHorizontal: 16 },
});
