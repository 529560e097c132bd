import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asListOf, hostsConfig, required } from '@talkvane/services';

class ChatBotHintDao {
  static async getHints(environment: Environment): Promise<string[]> {
    const { data } = await axios.get(`${hostsConfig[environment].aiService}/chat/hints`);
    return asListOf(data, 'hints');
  }
}

export class ChatBotHintService {
  static async getHints(environment: Environment) {
    required('environment is missing', environment);
    return ChatBotHintDao.getHints(environment);
  }
}
