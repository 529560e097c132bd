import { ToolsRoute } from './routes';

const Country = { VIETNAM: 'vn' } as const;

export type ToolEntry = {
  /** A translation key. */
  title: string;
  route: (typeof ToolsRoute)[keyof typeof ToolsRoute];
};

/** The language tools, in the order in which every menu lists them. */
export const tools: ToolEntry[] = [
  { title: 'footer.tools.dictionary', route: ToolsRoute.DICTIONARY },
  { title: 'footer.tools.translator', route: ToolsRoute.TRANSLATOR },
  { title: 'footer.tools.grammar', route: ToolsRoute.GRAMMAR_GUIDE },
  { title: 'footer.tools.writing', route: ToolsRoute.WRITING },
  { title: 'pageLinks.testPrepShort', route: ToolsRoute.TEST_PREP },
];

/** The translator isn't offered in Vietnam. */
export const getToolsByCountryCode = (countryCode?: string) =>
  countryCode === Country.VIETNAM
    ? tools.filter(({ route }) => route !== ToolsRoute.TRANSLATOR)
    : tools;
