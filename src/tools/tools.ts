import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PreloadableComponent } from '@talkvane/utils';
import { lazyScreen } from '../navigation/lazyScreen';
import { ToolsRoute } from './routes';

const Country = { VIETNAM: 'vn' } as const;

export type ToolEntry = {
  /** A translation key. */
  title: string;
  route: (typeof ToolsRoute)[keyof typeof ToolsRoute];
  screen: PreloadableComponent<object>;
  options?: NativeStackNavigationOptions;
};

/** The language tools, in the order of all menus. */
export const tools: ToolEntry[] = [
  {
    title: 'footer.tools.dictionary',
    route: ToolsRoute.DICTIONARY,
    screen: lazyScreen(() =>
      import('./dictionary/DictionaryScreen').then((module) => module.DictionaryScreen),
    ),
  },
  {
    title: 'footer.tools.translator',
    route: ToolsRoute.TRANSLATOR,
    screen: lazyScreen(() =>
      import('./translator/TranslatorScreen').then((module) => module.TranslatorScreen),
    ),
  },
  {
    title: 'footer.tools.grammar',
    route: ToolsRoute.GRAMMAR_GUIDE,
    screen: lazyScreen(() =>
      import('./grammar/GrammarGuideStackScreen').then((module) => module.GrammarGuideStackScreen),
    ),
    options: { headerShown: false },
  },
  {
    title: 'footer.tools.writing',
    route: ToolsRoute.WRITING,
    screen: lazyScreen(() =>
      import('./writing/WritingScreen').then((module) => module.WritingScreen),
    ),
  },
  {
    title: 'pageLinks.testPrepShort',
    route: ToolsRoute.TEST_PREP,
    screen: lazyScreen(() =>
      import('./test-preparation/TestPreparationScreen').then(
        (module) => module.TestPreparationScreen,
      ),
    ),
  },
];

export const getToolsByCountryCode = (countryCode?: string) =>
  countryCode === Country.VIETNAM
    ? tools.filter(({ route }) => route !== ToolsRoute.TRANSLATOR)
    : tools;
