import { referralPageUrl } from './referralPageUrl';

test('parameters are escaped twice, and the language has the code that the referral page uses', () => {
  const profile = {
    contactId: 'contact-1',
    email: 'maria@students.example',
    firstName: 'María José',
    lastName: 'López',
    preferredLang: 'es',
  };
  const languages = [{ code: 'es', language: 'Español', versantLanguageCode: 'es_MX' }];
  expect(referralPageUrl('http://lessons.example/assets', languages, profile)).toBe(
    'http://lessons.example/assets/extole.html?partner_user_id=contact-1' +
      '&email=maria%2540students.example&firstName=Mar%25C3%25ADa%2520Jos%25C3%25A9' +
      '&lastName=L%25C3%25B3pez&locale=es_MX&source=mobile_embedded_microsite',
  );
});
