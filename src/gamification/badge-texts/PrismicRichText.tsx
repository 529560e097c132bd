import type { RichTextField } from '@prismicio/client';
import { Element, serialize, type RichTextFunctionSerializer } from '@prismicio/client/richtext';
import { defaultSerializer } from '@talkvane/components';
import { primaryFontFamily } from '@talkvane/themes';
import { useMemo, type ReactNode } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { ThemedText, useColors, type Palette } from '../../ui';

type Arguments = Parameters<RichTextFunctionSerializer<ReactNode>>;

const { bold } = primaryFontFamily;
const textStyles: Partial<Record<Arguments[0], TextStyle>> = {
  [Element.heading1]: { ...bold, fontSize: 28, marginBottom: 15 },
  [Element.heading2]: { ...bold, fontSize: 20, marginBottom: 10 },
  [Element.heading3]: { ...bold, fontSize: 18 },
  [Element.heading4]: { ...bold, fontSize: 16 },
  [Element.heading5]: { ...bold, fontSize: 14 },
  [Element.heading6]: { ...bold, fontSize: 12 },
  [Element.paragraph]: { marginVertical: 10, lineHeight: 21 },
  [Element.em]: { fontStyle: 'italic' },
  [Element.strong]: bold,
};

/** Draws one node of a badge's text; nothing for those that the usual way serves. */
export const htmlSerializer = (
  type: Arguments[0],
  _node: Arguments[1],
  content: Arguments[2],
  children: Arguments[3],
  key: Arguments[4],
  colors: Palette,
  textAlign?: TextStyle['textAlign'],
): ReactNode => {
  const style = textStyles[type];
  if (style) {
    return (
      <ThemedText key={key} style={[style, { textAlign }]}>
        {children}
      </ThemedText>
    );
  }
  switch (type) {
    case Element.listItem:
    case Element.oListItem:
      return (
        <View key={key} role="listitem" style={styles.item}>
          <View aria-hidden style={[styles.dot, { backgroundColor: colors.onBackgroundAlt }]} />
          <ThemedText style={styles.itemText}>{children}</ThemedText>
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
      return content ? (
        // Without a face of its own it keeps that of the text around it.
        <Text key={key} style={{ color: colors.onBackgroundAlt }}>
          {content}
        </Text>
      ) : null;
    default:
      return null;
  }
};

type Props = { render?: RichTextField; textAlign?: TextStyle['textAlign'] };

export const PrismicRichText = ({ render, textAlign }: Props) => {
  const colors = useColors();
  return useMemo(
    () =>
      serialize<ReactNode>(
        render ?? [],
        (...node) => htmlSerializer(...node, colors, textAlign) ?? defaultSerializer(...node),
      ),
    [render, colors, textAlign],
  );
};

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  dot: { width: 5, height: 5, borderRadius: 2.5, marginTop: 7, marginRight: 10 },
  itemText: { flex: 1 },
  list: { marginLeft: 15 },
});
