import type { SupportedLanguage } from '@talkvane/services';
import type { StudentProfile } from '@talkvane/shared-types';

/** The page on which a student refers friends, with what it wants to know about the student. */
export const referralAddress = (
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
  // The page undoes the escapes twice.
  return encodeURI(`${referralsUrl}/extole.html?${parameters.join('&')}`);
};
