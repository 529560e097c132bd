import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asListOf, hostsConfig, required } from '@talkvane/services';
import {
  addDateAndRenderIdToConversation,
  addDateAndRenderIdToMessage,
  type ChatBotMessage,
} from '../conversation/message';
import { RequestError, toRequestError } from './request-error';

/** The timeout for an answer. After it, the student can retry. */
export const ANSWER_TIMEOUT_MS = 60_000;

export type ChatBotHistoryPage = { chats: ChatBotMessage[]; next_page: number | null };

const newestFirst = (a: ChatBotMessage, b: ChatBotMessage) => {
  if (a.created_at !== b.created_at) return a.created_at < b.created_at ? 1 : -1;
  return Number(b.role === 'bot') - Number(a.role === 'bot');
};

class ChatBotDao {
  static async getConversation(
    environment: Environment,
    page: number,
  ): Promise<ChatBotHistoryPage> {
    const { data } = await axios.get(`${hostsConfig[environment].aiService}/chat/history`, {
      params: { page },
    });
    // A question and its answer can have the same `id`. If `id` were required here, `asListOf` would drop the
    // answer as a duplicate.
    return { ...data, chats: asListOf(data, 'chats', 'role', 'type', 'message') };
  }

  static async postMessage(environment: Environment, question: string, privateAudioUrl?: string) {
    const metadata = { question, privateAudioUrl };
    const form = new FormData();
    form.append('question_text', question);
    if (privateAudioUrl) form.append('private_audio_url', privateAudioUrl);
    try {
      const { data } = await axios.post(`${hostsConfig[environment].aiService}/chat/text`, form, {
        timeout: ANSWER_TIMEOUT_MS,
      });
      if (!data?.answer) throw new RequestError('server', metadata);
      const { answer, question: _question, ...rest } = data;
      return { ...rest, message: answer, role: 'bot' } as Omit<ChatBotMessage, 'renderId'>;
    } catch (failure) {
      throw toRequestError(failure, metadata);
    }
  }
}

export class ChatBotService {
  static addDateAndRenderIdToMessage = addDateAndRenderIdToMessage;
  static addDateAndRenderIdToMessageList = addDateAndRenderIdToConversation;

  static async getConversation(environment: Environment, page: number) {
    required('environment is missing', environment);
    const response = await ChatBotDao.getConversation(environment, page);
    return {
      ...response,
      chats: addDateAndRenderIdToConversation(response.chats).sort(newestFirst),
    };
  }

  static async postMessage(
    environment: Environment,
    question: string,
    privateAudioUrl?: string,
  ): Promise<ChatBotMessage> {
    required('environment or question is missing', environment, question);
    return addDateAndRenderIdToMessage(
      await ChatBotDao.postMessage(environment, question, privateAudioUrl),
    );
  }
}
