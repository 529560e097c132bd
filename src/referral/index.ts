export { ReferralBanner } from './ReferralBanner';
export { useNavigateToReferralsPage } from './useNavigateToReferralsPage';
export { usePersonAddress, useReferralProgram } from './useReferralProgram';
