export const ToolBoxRoute = { TOOL_BOX: 'ToolBox' } as const;

export type ToolBoxParams = { ToolBox: undefined };

export const ToolsRoute = {
  DICTIONARY: 'Dictionary',
  TRANSLATOR: 'Translator',
  GRAMMAR_GUIDE: 'GrammarGuideStack',
  WRITING: 'Writing',
  TEST_PREP: 'TestPrep',
} as const;

export type ToolsParams = {
  Dictionary: undefined;
  Translator: undefined;
  GrammarGuideStack: undefined;
  Writing: undefined;
  TestPrep: undefined;
};
