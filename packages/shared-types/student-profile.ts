import type { BilingualFallbackType, TeacherType } from './people';

/** A date as the school's services write it: year, month from 1 to 12, day, then perhaps the time. */
type ServiceDate = number[];

/** The signed-in student as the profile service tells it. Every field is absent until it has answered. */
export type StudentProfile = Partial<{
  id: number;
  contactId: string;
  firstName: string;
  lastName: string;
  email: string;
  gender: 'M' | 'F';
  dob: string;
  preferredLang: string;
  /** A free-access account. */
  lfa: boolean;
  /** The student learns through a company. */
  b2b: boolean;
  levelId: string;
  levelNum: number | string;
  academicLevel: string;
  vtPlacementTestTaken: boolean;
  referralProgramEnabled: boolean;
  preferredTeacherType: TeacherType;
  fallBackLiveClassTeacherType: BilingualFallbackType;
  bilingualEnabled: boolean;
  lcOnboardingTaken: boolean;
  hasLiveClassAccess: boolean;
  copilotEnabled: boolean;
  hasSeenCopilotOnboarding: boolean;
  coach: boolean;
  coachTeamName: string;
  companyName: string;
  companyUuid: string;
  enforcePlatformTour: boolean;
  showPlatformTourBanner: boolean;
  activationDate: ServiceDate;
  /** The picture as a data address. */
  avatar: string;
}>;
