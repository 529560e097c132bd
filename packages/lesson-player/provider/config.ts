import type { Environment } from '@talkvane/platform';

export const Languages = { ES: 'es', EN: 'en', PT: 'pt', TR: 'tr' } as const;
export type Languages = (typeof Languages)[keyof typeof Languages];

export type StudentInfo = {
  /** The person id. */
  id: number | string;
  name: string;
  /** The URL of the student's avatar. */
  image?: string;
  contactId?: string;
};

/** The configuration that the host app passes to the player. */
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
