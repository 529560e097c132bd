import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig, path, required } from '@talkvane/services';
import type { StudentProfile } from '@talkvane/shared-types';

type Profile = Pick<StudentProfile, 'firstName' | 'lastName' | 'preferredLang' | 'levelId'>;

export type ChatBotAccountStatus = { max_limit_reached?: boolean };

class ChatBotAccountDao {
  static async putChatBotAccount(
    environment: Environment,
    { firstName, lastName, preferredLang, levelId }: Profile,
    contactId: string,
  ): Promise<ChatBotAccountStatus> {
    const { data } = await axios.put(
      hostsConfig[environment].aiService + path('/chat/account', contactId),
      {
        full_name: [firstName, lastName].filter(Boolean).join(' '),
        language_code: preferredLang,
        level_id: levelId,
      },
    );
    return data;
  }
}

export class ChatBotAccountService {
  static async putChatBotAccount(environment: Environment, profile: Profile, contactId: string) {
    required('environment or contactId is missing', environment, contactId);
    return ChatBotAccountDao.putChatBotAccount(environment, profile, contactId);
  }
}
