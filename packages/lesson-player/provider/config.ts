import type { Environment } from '@talkvane/platform';

export const Languages = { ES: 'es', EN: 'en', PT: 'pt', TR: 'tr' } as const;
export type Languages = (typeof Languages)[keyof typeof Languages];

export type StudentInfo = {
  /** The person id. */
  id: number | string;
  name: string;
  /** The address of a picture. */
  image?: string;
  contactId?: string;
};

/** All that the player knows of the app around it. */
export type LessonPlayerConfig = {
  isTranslationButtonEnabled?: boolean;
  showTranslationButton?: boolean;
  areSoundEffectsEnabled?: boolean;
  /** The language of the player's own texts. */
  preferredLang?: string;
  environment?: Environment;
  studentInfo?: StudentInfo;
  centrosModeEnabled?: boolean;
  referralMessageElligible?: boolean;
  referralBonusAmount?: string;
};
