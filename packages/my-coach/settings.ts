import { serviceUrl } from '@talkvane/platform';

export const coachTermsUrl = `${serviceUrl('prod', 'learn')}/coach-terms`;
