import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type TextStyle } from 'react-native';
import type { RichTextField } from '@prismicio/client';
import { Element, serialize, type RichTextFunctionSerializer } from '@prismicio/client/richtext';
import { reportOnce } from '@talkvane/platform';
import { primaryFontFamily, styledTheme, useStyledTheme } from '@talkvane/themes';
import { getLinkProps } from '../../controls/link-props';

type Serialize = RichTextFunctionSerializer<ReactNode>;
type Arguments = Parameters<Serialize>;

const { regular, italic, bold } = primaryFontFamily;

const text = (key: string, style: TextStyle, children: ReactNode) => (
  <Text key={key} style={[styles.text, style]}>
    {children}
  </Text>
);

const Dot = () => {
  const { color } = useStyledTheme();
  return <View aria-hidden style={[styles.dot, { backgroundColor: color.dark1 }]} />;
};

const headings: Partial<Record<Arguments[0], TextStyle>> = {
  [Element.heading1]: { fontSize: 28, marginBottom: 15 },
  [Element.heading2]: { fontSize: 20, marginBottom: 10 },
  [Element.heading3]: { fontSize: 18 },
  [Element.heading4]: { fontSize: 16 },
  [Element.heading5]: { fontSize: 14 },
  [Element.heading6]: { fontSize: 12 },
};

/** Renders one node of a rich text. Returns null for the types that `defaultSerializer` handles. */
export const htmlSerializer = (
  type: Arguments[0],
  _node: Arguments[1],
  content: Arguments[2],
  children: Arguments[3],
  key: Arguments[4],
  fontSize?: number,
): ReactNode => {
  const heading = headings[type];
  if (heading) {
    return (
      <Text key={key} role="heading" style={[styles.text, heading, !!fontSize && { fontSize }]}>
        {children}
      </Text>
    );
  }
  const size = { fontSize: fontSize || 12 };
  switch (type) {
    case Element.paragraph:
      return text(key, { ...size, paddingVertical: 10 }, children);
    case Element.em:
      return text(key, italic, children);
    case Element.strong:
      return text(key, bold, children);
    case Element.listItem:
    case Element.oListItem:
      return (
        <View key={key} role="listitem" style={styles.item}>
          <Dot />
          {text('text', { ...regular, ...size, flex: 1 }, children)}
        </View>
      );
    case Element.list:
    case Element.oList:
      return (
        <View key={key} role="list" style={styles.list}>
          {children}
        </View>
      );
    case Element.span:
      return content ? text(key, {}, content) : null;
    default:
      return null;
  }
};

const link = (key: string, url: string | undefined, children: ReactNode) => {
  if (!url || !/^(https?|mailto):/i.test(url)) return text(key, {}, children);
  return (
    <Text key={key} {...getLinkProps(url)} style={styles.link}>
      {children}
    </Text>
  );
};

/** Renders the less common node types. */
const defaultSerializer: Serialize = (type, node, _content, children, key) => {
  if (type === Element.span) return null;
  if (node.type === Element.hyperlink) {
    return link(key, 'url' in node.data ? node.data.url : undefined, children);
  }
  if (node.type === Element.embed) {
    const { embed_url: url, title } = node.oembed;
    return link(key, url, title || url);
  }
  if (node.type === Element.image) {
    const { width, height } = node.dimensions;
    return (
      <Image
        key={key}
        accessibilityLabel={node.alt ?? undefined}
        source={{ uri: node.url }}
        style={[styles.image, { aspectRatio: width / height, maxWidth: width }]}
      />
    );
  }
  return text(key, {}, children);
};

/**
 * Renders a rich text from the content service. If `renderNode` returns nothing for a node,
 * `defaultSerializer` renders the node.
 */
export const renderRichText = (field: RichTextField | null | undefined, renderNode: Serialize) => {
  // Adds missing `spans`, without which `serialize` would throw.
  const nodes = (field ?? []).map((node) => ({ spans: [], ...node })) as unknown as RichTextField;
  try {
    return serialize<ReactNode>(
      nodes,
      (...node) => renderNode(...node) ?? defaultSerializer(...node),
    );
  } catch (error) {
    // Leaves out a text that can't be rendered, so that the rest of the page still works.
    reportOnce(error as Error);
    return null;
  }
};

const { color } = styledTheme;
const styles = StyleSheet.create({
  text: { color: color.dark1 },
  link: { color: color.primary, textDecorationLine: 'underline' },
  item: { flexDirection: 'row', paddingVertical: 4 },
  dot: { width: 5, height: 5, borderRadius: 2.5, marginTop: 7, marginRight: 10 },
  list: { paddingLeft: 15 },
  image: { width: '100%' },
});
