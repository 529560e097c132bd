import { useInfiniteQuery } from '@tanstack/react-query';
import { useEnvironmentContext } from '@talkvane/hooks';
import { useChatBotContext } from '../frame/ChatBotProvider';
import { ChatBotService } from '../protocol/conversation';

/** The loaded pages of the chat history. Use the role `follower` to read them without causing a refetch. */
export const useChatHistory = (role: 'owner' | 'follower' = 'owner') => {
  const { environment } = useEnvironmentContext();
  const { chatBotConversationQueryKey } = useChatBotContext();
  return useInfiniteQuery({
    queryKey: chatBotConversationQueryKey,
    queryFn: ({ pageParam }) => ChatBotService.getConversation(environment, pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ next_page }) => next_page,
    ...(role === 'follower' && {
      refetchOnMount: false,
      refetchOnWindowFocus: false,
      retryOnMount: false,
    }),
  });
};
