import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig } from '@talkvane/services';

class ChatBotHintDao {
  static async getHints(environment: Environment): Promise<string[]> {
    const { data } = await axios.get(`${hostsConfig[environment].aiService}/chat/hints`);
    if (!Array.isArray(data?.hints)) throw new Error('The answer has no hints');
    return data.hints;
  }
}

export class ChatBotHintService {
  static async getHints(environment: Environment) {
    if (!environment) throw new Error('environment is missing');
    return ChatBotHintDao.getHints(environment);
  }
}
