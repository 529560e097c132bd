import { useNavigation } from '@react-navigation/native';
import { ChatBotFab } from '@talkvane/chat-bot';
import { RootRoute } from '../navigation/routes';
import { useProfileContext } from '../session';

/** The way to the tutor, for students who have one. */
export const ChatButton = () => {
  const navigation = useNavigation();
  const { copilotEnabled } = useProfileContext().profile;
  if (!copilotEnabled) return null;
  return <ChatBotFab onPress={() => navigation.navigate(RootRoute.CHAT_BOT)} />;
};
