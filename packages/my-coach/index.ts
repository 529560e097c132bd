export { B2BGroupClassesBanner } from './B2BGroupClassesBanner';
export { CoachSessionWebHeader } from './CoachSessionWebHeader';
export { CompanyImage, useB2BTeamImage } from './CompanyImage';
export { MyCoach } from './MyCoach';
export { useMyCoachData } from './useMyCoachData';
