import { i18n, loadTexts } from '@talkvane/platform';
import { Languages } from './config';

/** Brings the player's texts, from the tools service, in a language. */
export const initTranslationWithXHREndpoint = (
  thirdpartyService: string,
  language: string = Languages.EN,
) => loadTexts(`${thirdpartyService}/nls/\${lng}/messages`, language);

export default i18n;
