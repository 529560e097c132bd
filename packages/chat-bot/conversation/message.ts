import type { ChatFeedback } from '../protocol/feedback';

export const ChatRole = { BOT: 'bot', USER: 'user' } as const;
export type ChatRole = (typeof ChatRole)[keyof typeof ChatRole];

export const ChatType = {
  CHAT: 'chat',
  PRACTICE: 'practice',
  NOTIFICATION: 'notification',
} as const;
export type ChatType = (typeof ChatType)[keyof typeof ChatType];

export type FeedbackStatus = 'POSITIVE' | 'NEGATIVE';

export type ChatBotMessage = {
  /** The server's id. Until that is known, the time at which the device created the message. */
  id: number | string;
  role: ChatRole;
  type: ChatType;
  /** The text; empty for a placeholder. */
  message: string;
  /** The student's recording of a spoken question. */
  audio_url?: string;
  /** The time as text from the server, or as a `Date` if the device created the message. */
  created_at: string | Date;
  feedback_status?: FeedbackStatus;
  /** The student's feedback on this answer, if saving it failed. */
  unsavedFeedback?: Pick<ChatFeedback, 'description' | 'selected_choices'>;
  /** The React key. A message takes over its placeholder's key, so that the row doesn't remount. */
  renderId: string;
  /** Whether this is a placeholder for a message that is loading. */
  loading?: boolean;
  animated?: boolean;
  buttonsList?: { label: string; action: () => void }[];
};

type MessageWithoutRenderId = Omit<ChatBotMessage, 'renderId'>;

export const identityOf = ({ role, type, id }: Pick<ChatBotMessage, 'role' | 'type' | 'id'>) =>
  `${role}_${type}_${id}`;

export const addDateAndRenderIdToMessage = <Message extends MessageWithoutRenderId>(
  message: Message,
) => ({
  ...message,
  renderId: identityOf(message),
});

export const addDateAndRenderIdToConversation = (
  messages: MessageWithoutRenderId[],
): ChatBotMessage[] => messages.map(addDateAndRenderIdToMessage);

export const createChatMessage = (
  role: ChatRole,
  fields: Partial<ChatBotMessage> = {},
): ChatBotMessage =>
  addDateAndRenderIdToMessage({
    id: Date.now(),
    role,
    type: ChatType.CHAT,
    message: '',
    created_at: new Date(),
    animated: true,
    ...fields,
  });

export const getUserMessage = (fields?: Partial<ChatBotMessage>) =>
  createChatMessage(ChatRole.USER, fields);

export const getLoadingBot = () => createChatMessage(ChatRole.BOT, { message: '', loading: true });
