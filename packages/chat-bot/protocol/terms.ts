import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig } from '@talkvane/services';

class ChatBotConfigDao {
  static async acceptTerms(environment: Environment, personId: number) {
    return axios.put(`${hostsConfig[environment].profileServiceUrl}/v1/persons/specific`, {
      personId,
      hasSeenCopilotOnboarding: true,
    });
  }
}

export class ChatBotConfigService {
  static async acceptTerms(environment: Environment, personId?: number) {
    if (!environment || !personId) throw new Error('environment and/or personId are missing');
    return ChatBotConfigDao.acceptTerms(environment, personId);
  }
}
