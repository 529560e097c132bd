import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig, required } from '@talkvane/services';

type Request = { text: string; personId?: number; contactId?: string };

/** An MP3 as Base64 text, or an object that contains a playable URI. */
export type ChatBotSpeech = { base64Audio?: string | { base64Audio?: string } };

class ChatBotTextToSpeechDao {
  static async getChatBotTextToSpeech(
    environment: Environment,
    request: Request,
  ): Promise<ChatBotSpeech> {
    const { data } = await axios.post(
      `${hostsConfig[environment].thirdpartyService}/v1/text-to-speech`,
      request,
    );
    return { base64Audio: data };
  }
}

export class ChatBotTextToSpeechService {
  static async getChatBotTextToSpeech(environment: Environment, request: Request) {
    required('environment is missing', environment, request.text, request.personId);
    return ChatBotTextToSpeechDao.getChatBotTextToSpeech(environment, request);
  }
}
