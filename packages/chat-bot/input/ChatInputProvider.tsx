import {
  createContext,
  useContext,
  useMemo,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';
import {
  chatInputReducer,
  initialChatInput,
  type ChatInputAction,
  type ChatInputState,
} from './reducer';

type Value = ChatInputState & { dispatch: Dispatch<ChatInputAction> };

const ChatInputContext = createContext<Value | undefined>(undefined);

export const ChatInputProvider = ({ children }: { children: ReactNode }) => {
  const [state, dispatch] = useReducer(chatInputReducer, initialChatInput);
  const value = useMemo(() => ({ ...state, dispatch }), [state]);
  return <ChatInputContext value={value}>{children}</ChatInputContext>;
};

export const useChatInputContext = () => {
  const value = useContext(ChatInputContext);
  if (!value) {
    throw new Error(
      'useChatInputContext may only be used from within a (child of a) ChatInputProvider.',
    );
  }
  return value;
};
