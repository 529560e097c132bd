import { useNavigation } from '@react-navigation/native';
import { ChatBotFab } from '@talkvane/chat-bot';
import { RootRoute } from '../navigation/routes';
import { useProfileContext } from '../session';

/** Opens the AI tutor's chat, for students who have access to it. */
export const ChatButton = () => {
  const navigation = useNavigation();
  const { copilotEnabled } = useProfileContext().profile;
  if (!copilotEnabled) return null;
  return <ChatBotFab onPress={() => navigation.navigate(RootRoute.CHAT_BOT)} />;
};
