import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig, required } from '@talkvane/services';
import { ANSWER_TIMEOUT_MS } from './conversation';
import { recordingFile } from './recording-file';
import { RequestError, toRequestError } from './request-error';

export type ChatBotTranscript = {
  text: string;
  private_audio_url: string;
};

class ChatBotAudioDao {
  static async sendAudio(
    environment: Environment,
    recordingUri: string,
  ): Promise<ChatBotTranscript> {
    const metadata = { recordingUri };
    try {
      const form = new FormData();
      form.append('audio_file', await recordingFile(recordingUri));
      const { data } = await axios.post(
        `${hostsConfig[environment].aiService}/chat/audio/transcript`,
        form,
        { timeout: ANSWER_TIMEOUT_MS },
      );
      if (typeof data?.text !== 'string') throw new RequestError('server', metadata);
      // An empty transcript means that nobody spoke, or that nothing was understood.
      if (!data.text.trim()) throw new RequestError('bad_request', metadata);
      return data;
    } catch (failure) {
      throw toRequestError(failure, metadata);
    }
  }
}

export class ChatBotAudioService {
  static async sendAudio(environment: Environment, recordingUri: string) {
    required('environment and/or recordingUri are missing', environment, recordingUri);
    return ChatBotAudioDao.sendAudio(environment, recordingUri);
  }
}
