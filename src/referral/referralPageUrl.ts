import type { SupportedLanguage } from '@talkvane/services';
import type { StudentProfile } from '@talkvane/shared-types';

/** The URL of the page where students refer friends, with the student's details as parameters. */
export const referralPageUrl = (
  referralsUrl: string,
  languages: SupportedLanguage[],
  { contactId, email, firstName, lastName, preferredLang }: StudentProfile,
) => {
  const language = languages.find(({ code }) => code === preferredLang);
  const parameters = [
    `partner_user_id=${contactId}`,
    `email=${encodeURIComponent(email ?? '')}`,
    `firstName=${encodeURIComponent(firstName ?? '')}`,
    `lastName=${encodeURIComponent(lastName ?? '')}`,
    `locale=${encodeURIComponent(language?.versantLanguageCode ?? preferredLang ?? '')}`,
    'source=mobile_embedded_microsite',
  ];
  // Escapes everything a second time, because the page decodes it twice.
  return encodeURI(`${referralsUrl}/extole.html?${parameters.join('&')}`);
};
