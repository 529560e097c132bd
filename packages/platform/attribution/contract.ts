/**
 * A link's parameters, from the provider that finds out which link led to an install. The provider's own keys
 * start with "+", "~" or "$".
 */
export type LinkParameters = Record<string, unknown>;

/** The link that opened the app. `uri` is empty if the student opened the app without a link. */
export type LinkOpen = { uri?: string | null; params?: LinkParameters; error?: string | null };

export type LinkListener = {
  onOpenStart: (open: { uri?: string | null; cachedInitialEvent?: boolean }) => void;
  onOpenComplete: (open: LinkOpen) => void;
};

/** The app store's data about where an install came from. Both fields are missing if the store has none. */
export type InstallReferrer = {
  referrer?: string;
  failure?: { message: string; responseCode?: number };
};

/** The ad that led to the install, if Apple knows it. */
export type AdAttribution = { campaignId?: number };
