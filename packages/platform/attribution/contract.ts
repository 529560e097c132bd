/** What the provider of links knows about one; its keys start with "+", "~" or "$". */
export type LinkParameters = Record<string, unknown>;

/** A link that opened the app. Whoever came without one is an open too, with no address. */
export type LinkOpen = { uri?: string | null; params?: LinkParameters; error?: string | null };

export type LinkListener = {
  onOpenStart: (open: { uri?: string | null; cachedInitialEvent?: boolean }) => void;
  onOpenComplete: (open: LinkOpen) => void;
};

/** What the store says about the way to the app; neither where there is no such store. */
export type InstallReferrer = {
  referrer?: string;
  failure?: { message: string; responseCode?: number };
};

/** The ad that led to the install, as far as the phone's maker tells. */
export type AdAttribution = { campaignId?: number };
