import { useMutation } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useEnvironmentContext } from '@talkvane/hooks';
import { chatMessagesAtom } from '../conversation/atoms';
import type { ChatBotMessage } from '../conversation/message';
import { ChatBotFeedbackService, type ChatFeedback } from '../protocol/feedback';

/** Also checks the message's role, because a question can have the same id as the tutor's answer. */
const isRated = ({ id, role }: ChatBotMessage, { chat_id }: ChatFeedback) =>
  id === chat_id && role === 'bot';

export const addFeebackStatus = (messages: ChatBotMessage[] | undefined, feedback: ChatFeedback) =>
  (messages ?? []).map((message) =>
    isRated(message, feedback) ? { ...message, feedback_status: feedback.status } : message,
  );

/** Removes a rating that failed to save, and keeps its text for a retry. */
const removeFeedbackStatus = (messages: ChatBotMessage[], feedback: ChatFeedback) =>
  messages.map((message) =>
    isRated(message, feedback) && message.feedback_status === feedback.status
      ? { ...message, feedback_status: undefined, unsavedFeedback: feedback }
      : message,
  );

export const useChatBotFeedback = () => {
  const { environment } = useEnvironmentContext();
  const setMessages = useSetAtom(chatMessagesAtom);
  const chat = useMutation({
    mutationFn: async (feedback: ChatFeedback) => {
      setMessages((list) => addFeebackStatus(list, feedback));
      try {
        await ChatBotFeedbackService.saveChatFeedback(environment, feedback);
      } catch (error) {
        setMessages((list) => removeFeedbackStatus(list, feedback));
        throw error;
      }
    },
  });
  const session = useMutation({
    mutationFn: (body: object) => ChatBotFeedbackService.saveSessionFeedback(environment, body),
  });
  return {
    saveChatFeedback: chat.mutateAsync,
    isChatFeedbackLoading: chat.isPending,
    isChatFeedbackSuccess: chat.isSuccess,
    saveSessionFeedback: session.mutateAsync,
    isSessionFeedbackLoading: session.isPending,
    isSessionFeedbackSuccess: session.isSuccess,
  };
};
