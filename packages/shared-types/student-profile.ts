import type { BilingualFallbackType, TeacherType } from './people';

/** A date from the school's services: year, month (1 to 12), day and, in some cases, the time. */
type ServiceDate = number[];

/** The signed-in student, from the profile service. All fields are missing until the service responds. */
export type StudentProfile = Partial<{
  id: number;
  contactId: string;
  firstName: string;
  lastName: string;
  email: string;
  gender: 'M' | 'F';
  dob: string;
  preferredLang: string;
  /** Whether the student has limited free access. */
  lfa: boolean;
  /** Whether the student learns through a company. */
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
  /** The student's profile image as a data URL. */
  avatar: string;
}>;
