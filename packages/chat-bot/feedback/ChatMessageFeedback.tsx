import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { BaseModal } from '@talkvane/components';
import { useStableCallbacks } from '@talkvane/utils';
import { ChatMessage } from '../bubbles/ChatMessage';
import type { ChatBotMessage, FeedbackStatus } from '../conversation/message';
import { usePresenceAnimation } from '../frame/presence';
import { ChatFeedbackOptions, type ChatFeedbackOption } from '../protocol/feedback';
import { Blur } from './Blur';
import { ChatMessageFeedbackForm } from './ChatMessageFeedbackForm';
import { FeedbackContainerAnimation, RateContainterAnimation } from './frames';
import { fitIntoWindow, type ChatFeedbackTarget } from './target';
import { useChatBotFeedback } from './useChatBotFeedback';

/** How long the chosen thumb (up or down) is visible before the dialog closes. */
const SHOW_CHOICE_MS = 500;

type Props = {
  chatId: ChatBotMessage['id'];
  layout: ChatFeedbackTarget['layout'];
  message: ChatBotMessage;
  isFeedbackModalOpen: boolean;
  headerHeight: number;
  onCloseFeedbackModal: () => void;
};

/** A copy of the rated message over the darkened chat, with the feedback form below it. */
export const ChatMessageFeedback = ({
  chatId,
  layout: measured,
  message,
  isFeedbackModalOpen,
  headerHeight,
  onCloseFeedbackModal,
}: Props) => {
  const { t } = useTranslation();
  const layout = fitIntoWindow(useWindowDimensions().width, measured);
  const { saveChatFeedback } = useChatBotFeedback();
  const [status, setStatus] = useState<FeedbackStatus>();
  const { unsavedFeedback } = message;
  const [option, setOption] = useState(unsavedFeedback?.selected_choices);
  const [description, setDescription] = useState(unsavedFeedback?.description ?? '');
  const isDone = useRef(false);
  const opacity = usePresenceAnimation({ duration: 200 }, { delay: 300, duration: 200 }, false);

  const { finish, leave } = useStableCallbacks({
    finish: (text?: string, reason: ChatFeedbackOption = ChatFeedbackOptions.OTHER) => {
      if (isDone.current) return;
      isDone.current = true;
      if (status) {
        // Needs no error handling: if saving fails, a toast appears, and the mutation removes the rating.
        saveChatFeedback({
          status,
          description: text,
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
    <BaseModal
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
    </BaseModal>
  );
};

const styles = StyleSheet.create({
  press: { cursor: 'auto' },
  message: { paddingHorizontal: 16 },
});
