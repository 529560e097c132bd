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
  /** The server's id; until that is known, the moment at which the device made the message. */
  id: number | string;
  role: ChatRole;
  type: ChatType;
  /** The text; empty for a placeholder. */
  message: string;
  /** The student's recording of a spoken question. */
  audio_url?: string;
  /** As the server writes times; a `Date` only on what was made on the device. */
  created_at: string | Date;
  feedback_status?: FeedbackStatus;
  /** What the student wrote with a rating that couldn't be saved. */
  unsavedFeedback?: Pick<ChatFeedback, 'description' | 'selected_choices'>;
  /** The message's identity on the screen, perhaps taken over from a placeholder. */
  renderId: string;
  /** A bubble that waits for its text. */
  loading?: boolean;
  /** Whether the bubble plays its entry. */
  animated?: boolean;
  buttonsList?: { label: string; action: () => void }[];
};

type Unstamped = Omit<ChatBotMessage, 'renderId'>;

export const identityOf = ({ role, type, id }: Pick<ChatBotMessage, 'role' | 'type' | 'id'>) =>
  `${role}_${type}_${id}`;

export const addDateAndRenderIdToMessage = <Message extends Unstamped>(message: Message) => ({
  ...message,
  renderId: identityOf(message),
});

export const addDateAndRenderIdToConversation = (messages: Unstamped[]): ChatBotMessage[] =>
  messages.map(addDateAndRenderIdToMessage);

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
