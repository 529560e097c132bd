import { memo, useMemo } from 'react';
import { Platform, StyleSheet, Text, type TextStyle } from 'react-native';
import MarkdownIt from 'markdown-it';
import underline from 'markdown-it-ins';
import MarkdownDisplay, {
  type MarkdownProps,
  type RenderRules,
} from 'react-native-markdown-display';
import { useColors, useFont } from '../provider';
import { JOINER } from './html';

/** One parser for the whole run; text between "++" is underlined, and what is indented is no code. */
export const markdownParser = new MarkdownIt({ typographer: true, breaks: true })
  .use(underline)
  .disable('code');
// Before the quotes are made typographic, which depends on what they touch.
markdownParser.core.ruler.after('inline', 'joiners', ({ tokens }) => {
  for (const token of tokens.flatMap(({ children }) => children ?? [])) {
    token.content = token.content.replaceAll(JOINER, '');
  }
});

const ownRules: RenderRules = {
  ins: (node, children, _parents, styles) => (
    <Text key={node.key} style={styles.u}>
      {children}
    </Text>
  ),
};

const openOnlyWebPages = (address: string) => /^https?:/i.test(address);

/** Draws markdown through a table of elements; nothing in it can run or be taken for HTML. */
export const Markdown = memo(function Markdown({
  children,
  style,
  rules,
  parser = markdownParser,
}: {
  children: string;
  /** The style of a paragraph. */
  style?: TextStyle;
  /** Draws single kinds of elements in another way. New rules draw the text anew. */
  rules?: RenderRules;
  parser?: typeof markdownParser;
}) {
  const colors = useColors();
  const fonts = useFont();
  // The renderer draws everything anew for another record, so equal styles must be the same one.
  const paragraph = JSON.stringify(style ?? {});
  const styles = useMemo(() => {
    const given: TextStyle = JSON.parse(paragraph);
    const bullet: TextStyle = Platform.select({
      ios: { fontSize: 50, lineHeight: 54 },
      android: { fontSize: 34, lineHeight: 46 },
      default: {
        fontSize: 1.8 * (given.fontSize ?? 16),
        marginTop: 6,
        // As much lower as it starts, so that it stands in the middle of its line.
        lineHeight: (given.lineHeight ?? 18) - 12,
      },
    });
    const { color, fontFamily, fontSize, fontStyle, fontWeight, lineHeight } = given;
    return StyleSheet.create({
      // Lists and tables have no paragraphs to take the text's look from.
      body: { color, fontFamily, fontSize, fontStyle, fontWeight, lineHeight },
      table: { borderWidth: 0 },
      tr: { borderBottomWidth: 0 },
      paragraph: given,
      bullet_list_icon: { color: colors.darkGray, ...bullet },
      em: { ...fonts.primary.bold, color: colors.primary },
      u: { ...fonts.primary.regular, color, textDecorationLine: 'underline' },
    });
  }, [paragraph, colors, fonts]);

  const allRules = useMemo(() => ({ ...ownRules, ...rules }), [rules]);

  return (
    <MarkdownDisplay
      // The renderer's types are of an older parser; what it calls has stayed the same.
      markdownit={parser as unknown as MarkdownProps['markdownit']}
      rules={allRules}
      style={styles}
      onLinkPress={openOnlyWebPages}
    >
      {children}
    </MarkdownDisplay>
  );
});
