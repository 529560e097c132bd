import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

export type TranslationResult = {
  translation: string;
  sourceLang: string;
  targetLang: string;
  originalText: string;
};

class TranslatorDao {
  static async getTranslation(
    environment: Environment,
    originalText: string,
    sourceLang: string,
    targetLang: string,
  ): Promise<TranslationResult> {
    const request = { sourceLang, targetLang, originalText };
    const text = originalText.replace(/[\r\n]+/g, ' ');
    // A text of one or two dots can't be part of a URL's path, and needs no translation.
    if (/^\.\.?$/.test(text)) return { translation: text, ...request };
    const { data } = await axios.get<{ translation: string }>(
      `${hostsConfig[environment].thirdpartyService}${path('/v1/tools/translate', text)}/`,
      { params: { fromLang: sourceLang, nativeLang: sourceLang, lang: targetLang } },
    );
    return { ...asRecord(data, 'translation'), ...request };
  }
}

export class TranslatorService {
  static async getTranslation(
    environment: Environment,
    originalText: string,
    sourceLang: string,
    targetLang: string,
  ) {
    required(
      'environment, text sourceLang || !targetLang is missing',
      environment,
      originalText,
      sourceLang,
      targetLang,
    );
    return TranslatorDao.getTranslation(environment, originalText, sourceLang, targetLang);
  }
}
