import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useMemo, useState, type ReactNode } from 'react';

type Student = {
  contactId?: string;
  personId?: number;
  hasSeenCopilotOnboarding: boolean;
  onChatBotTermsAgree: () => void;
};

const useChatBot = ({
  contactId,
  personId,
  hasSeenCopilotOnboarding,
  onChatBotTermsAgree,
}: Student) => {
  // Ignores later changes of the profile, because they could replace the open chat with the onboarding.
  const [showOnboard, setShowOnboard] = useState(!hasSeenCopilotOnboarding);
  return useMemo(
    () => ({
      contactId,
      personId,
      showOnboard,
      chatBotConversationQueryKey: ['QueryChatBotConversation', contactId] as const,
      onTermsAgree: () => {
        setShowOnboard(false);
        onChatBotTermsAgree();
      },
    }),
    [contactId, personId, showOnboard, onChatBotTermsAgree],
  );
};

const [ChatProvider, useChatBotContext] = constate(useChatBot);
export { useChatBotContext };

type Props = Student & { queryClient: QueryClient; children: ReactNode };

/** Provides the student's ids and the onboarding state to the chat. */
export const ChatBotProvider = ({ queryClient, ...props }: Props) => (
  <QueryClientProvider client={queryClient}>
    <ChatProvider {...props} />
  </QueryClientProvider>
);
