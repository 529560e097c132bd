export { LCOnboardingProvider } from './flow/LCOnboardingProvider';
export { LCOnboarding } from './LCOnboarding';
export { SelectTeacherTypeBanner } from './teacher-type/SelectTeacherTypeBanner';
export { SetTeacherTypePage } from './teacher-type/SetTeacherTypePage';
