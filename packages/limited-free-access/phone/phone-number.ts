import { isSupportedCountry, isValidPhoneNumber } from 'libphonenumber-js';

/** `region` counts for numbers without a calling code; one that nobody knows counts for nothing. */
export const validatePhoneNumber = (phoneNumber: string, region: string) =>
  isValidPhoneNumber(phoneNumber, isSupportedCountry(region) ? region : undefined);
