import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig, required } from '@talkvane/services';
import type { ChatBotMessage, FeedbackStatus } from '../conversation/message';

/** The reasons for a negative rating. */
export const ChatFeedbackOptions = {
  HARMFUL: 'HARMFUL',
  NOT_TRUE: 'NOT_TRUE',
  NOT_HELPFUL: 'NOT_HELPFUL',
  OTHER: 'OTHER',
} as const;
export type ChatFeedbackOption = keyof typeof ChatFeedbackOptions;

export type ChatFeedback = {
  status: FeedbackStatus;
  description?: string;
  chat_id: ChatBotMessage['id'];
  selected_choices?: ChatFeedbackOption;
};

class ChatBotFeedbackDao {
  static async saveChatFeedback(environment: Environment, body: ChatFeedback) {
    return axios.post(`${hostsConfig[environment].aiService}/chat/feedback`, body);
  }

  static async saveSessionFeedback(environment: Environment, body: object) {
    return axios.post(`${hostsConfig[environment].aiService}/chat/session/feedback`, body);
  }
}

export class ChatBotFeedbackService {
  static async saveChatFeedback(environment: Environment, body: ChatFeedback) {
    required('environment is missing', environment);
    return ChatBotFeedbackDao.saveChatFeedback(environment, body);
  }

  static async saveSessionFeedback(environment: Environment, body: object) {
    required('environment is missing', environment);
    return ChatBotFeedbackDao.saveSessionFeedback(environment, body);
  }
}
