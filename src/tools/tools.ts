import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { NotThereYetScreen } from '../navigation/NotThereYetScreen';
import { ToolsRoute } from './routes';

const Country = { VIETNAM: 'vn' } as const;

export type ToolEntry = {
  /** A translation key. */
  title: string;
  route: (typeof ToolsRoute)[keyof typeof ToolsRoute];
  screen: ComponentType;
  options?: NativeStackNavigationOptions;
};

/** The language tools, in the order in which every menu lists them. */
export const tools: ToolEntry[] = [
  {
    title: 'footer.tools.dictionary',
    route: ToolsRoute.DICTIONARY,
    screen: NotThereYetScreen,
  },
  {
    title: 'footer.tools.translator',
    route: ToolsRoute.TRANSLATOR,
    screen: NotThereYetScreen,
  },
  {
    title: 'footer.tools.grammar',
    route: ToolsRoute.GRAMMAR_GUIDE,
    screen: NotThereYetScreen,
  },
  { title: 'footer.tools.writing', route: ToolsRoute.WRITING, screen: NotThereYetScreen },
  { title: 'pageLinks.testPrepShort', route: ToolsRoute.TEST_PREP, screen: NotThereYetScreen },
];

/** The translator isn't offered in Vietnam. */
export const getToolsByCountryCode = (countryCode?: string) =>
  countryCode === Country.VIETNAM
    ? tools.filter(({ route }) => route !== ToolsRoute.TRANSLATOR)
    : tools;
