import { stringEnum, type ValueOf } from './string-enum';

export const Language = { EN: 'en', PT: 'pt', ES: 'es', TR: 'tr', VI: 'vi' } as const;
export type Language = ValueOf<typeof Language>;

export const LANGUAGE_DICT: Readonly<Record<Language, string>> = {
  [Language.EN]: 'English',
  [Language.PT]: 'Português',
  [Language.TR]: 'Türkçe',
  [Language.ES]: 'Español',
  [Language.VI]: 'Tiêng Viêt',
};

/** The languages of the platform tour, in the order of its language picker. */
export const PLATFORM_TOUR_VALID_LANGUAGES = [Language.ES, Language.PT, Language.TR] as const;

export const isLanguageInEnum = (code: string | null | undefined): code is Language =>
  Object.values<unknown>(Language).includes(code);

/** Countries that the sign-up treats differently. */
export const CountryCodes = { TR: 'TR' } as const;
export type CountryCodes = ValueOf<typeof CountryCodes>;

/** The schools of Quorvik, the brand for online courses. Each school teaches one subject. */
export const SchoolId = {
  BUSINESS: 'P_BUSINESS_SCH',
  DESIGN: 'P_DESIGN_SCH',
  EDUCATION: 'P_EDUCATION_SCH',
  FINANCE: 'P_FINANCE_SCH',
  HEALTH: 'P_HEALTH_SCH',
  HOSPITALITY: 'P_HOSPITALITY_SCH',
  LEADERSHIP: 'P_LEADERSHIP_SCH',
  MARKETING: 'P_MARKETING_SCH',
  TECHNOLOGY: 'P_TECHNOLOGY_SCH',
} as const;
export type SchoolId = ValueOf<typeof SchoolId>;

export const OrganizationType = stringEnum('TALKVANE', 'QUORVIK', 'BRISOLA');
export type OrganizationType = ValueOf<typeof OrganizationType>;

export const OrganizationAccess = stringEnum('ALLOW', 'DENY_NO_LICENSES', 'DENY_NO_ACCESS');
export type OrganizationAccess = ValueOf<typeof OrganizationAccess>;

export const LicenseStatus = {
  ACTIVE: 'Active',
  NOT_ASSIGNED: 'Not Assigned',
  NOT_ACTIVATED: 'Not Activated',
  IN_PROGRESS: 'In Progress',
} as const;
export type LicenseStatus = ValueOf<typeof LicenseStatus>;

export const TeacherType = stringEnum('NATIVE', 'BILINGUAL');
export type TeacherType = ValueOf<typeof TeacherType>;

/**
 * The student's choice for a class without a free bilingual teacher: NATIVE accepts a native one, BILINGUAL
 * cancels the class.
 */
export const BilingualFallbackType = stringEnum('BILINGUAL', 'NATIVE');
export type BilingualFallbackType = ValueOf<typeof BilingualFallbackType>;
