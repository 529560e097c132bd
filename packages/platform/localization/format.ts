import type { InitOptions } from 'i18next';

/** How the school writes its texts: a flat record of keys, with places like "${name}". */
export const textFormat: InitOptions = {
  fallbackLng: 'en',
  keySeparator: false,
  nsSeparator: false,
  returnNull: false,
  compatibilityJSON: 'v3',
  postProcess: ['noting'],
  interpolation: { prefix: '${', suffix: '}', escapeValue: false, skipOnVariables: false },
};
