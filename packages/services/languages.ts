import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { Language } from '@talkvane/shared-types';
import { asList } from './responses';
import { hostsConfig } from './hosts';

export type SupportedLanguage = { code: string; language: string; versantLanguageCode: string };

class LanguagesDao {
  static async getSupportedLanguages(environment: Environment, language: string = Language.EN) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/languages/supported`;
    return asList(
      (await axios.get<SupportedLanguage[]>(url, { params: { language } })).data,
      'code',
      'language',
    );
  }
}

/** The app's languages. Their names are in the requested language. */
export class LanguagesService {
  static async getSupportedLanguages(environment: Environment, language?: string) {
    return LanguagesDao.getSupportedLanguages(environment, language);
  }

  static async getSupportedLanguageCodes(environment: Environment, language?: string) {
    return (await LanguagesService.getSupportedLanguages(environment, language)).map(
      ({ code }) => code,
    );
  }
}

class HRLanguagesDao {
  static async getHRSupportedLanguages(environment: Environment, language: string = Language.EN) {
    const url = `${hostsConfig[environment].hrPortalAwsGateway}/languages/supported`;
    return asList(
      (await axios.get<SupportedLanguage[]>(url, { params: { language } })).data,
      'code',
      'language',
    );
  }
}

export class HRLanguagesService {
  static async getHRSupportedLanguages(environment: Environment, language?: string) {
    return HRLanguagesDao.getHRSupportedLanguages(environment, language);
  }

  static async getHRSupportedLanguageCodes(environment: Environment, language?: string) {
    return (await HRLanguagesService.getHRSupportedLanguages(environment, language)).map(
      ({ code }) => code,
    );
  }
}
