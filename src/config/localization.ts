import { getDeviceLocale, i18n, loadTexts } from '@talkvane/platform';
import type { SupportedLanguage } from '@talkvane/services';

/** Where the device keeps the student's language. */
export const PREFERRED_LANG = 'PREFERRED_LANG';

export const SUPPORTED_LANGUAGES = ['en'];

const [device] = getDeviceLocale().split('-');
export const deviceLanguage = device;

/** The device's language when the school speaks it. */
export const getDeviceLanguageOrDefault = (languages: SupportedLanguage[] = []) =>
  languages.some(({ code }) => code === deviceLanguage) ? deviceLanguage : 'en';

/** Brings the app's texts, from the tools service, in a language. */
export const initTranslationWithXHREndpoint = (
  thirdpartyService: string,
  language = SUPPORTED_LANGUAGES[0],
) =>
  loadTexts(`${thirdpartyService}/nls/\${lng}/messages`, language, async () => {
    // Browsers fetch the built-in texts only in need.
    const { builtInTexts } = await import('./built-in-texts');
    return builtInTexts;
  });

export default i18n;
