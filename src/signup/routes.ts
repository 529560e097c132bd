export const LFARoute = { LFA_NAVIGATION: 'LFANavigation', LFA_HELP: 'LFAHelp' } as const;

export type LFAParams = { LFANavigation: undefined; LFAHelp: undefined };
