import { i18n, loadTexts } from '@talkvane/platform';
import { Languages } from './config';

/** Loads the player's texts in a language from the tools service. */
export const initTranslationWithXHREndpoint = (
  thirdpartyService: string,
  language: string = Languages.EN,
) => loadTexts(`${thirdpartyService}/nls/\${lng}/messages`, language);

export default i18n;
