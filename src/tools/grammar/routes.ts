export const GrammarGuideRoute = {
  INDEX: 'Index',
  GRAMMAR_GUIDE_VIEW: 'GrammarGuideView',
} as const;

export type GrammarGuideParams = {
  Index: undefined;
  GrammarGuideView: { url: string; title: string };
};
