import { useMemo } from 'react';
import { Platform, Text, View, type TextStyle, type ViewStyle } from 'react-native';
import { HtmlView, markdownToHtml } from '@talkvane/components';
import { useShallowMemo } from '@talkvane/utils';
import { useColors, useFont } from '../provider';

/** Centers a list's bullet on the first line of its text. The size of its glyph differs by platform. */
const bulletStyle = (fontSize: number, lineHeight: number): TextStyle => {
  const within = (points: number, height: number): TextStyle => ({
    fontSize: points,
    lineHeight: height,
    marginVertical: (lineHeight - height) / 2,
  });
  return Platform.select({
    ios: within(50, 54),
    android: within(34, 46),
    default: { fontSize: 1.8 * fontSize, marginTop: 6, lineHeight: lineHeight - 12 },
  });
};

type MarkedProps = {
  children: string;
  /** The style of the text and of the box around it. */
  style: TextStyle;
  source?: string;
};

/** Renders HTML from the lesson's content in the player's style. */
export const Html = ({ children, style, source }: MarkedProps) => {
  const colors = useColors();
  const { primary } = useFont();
  const { color, fontFamily, fontSize = 16, fontStyle, fontWeight, textAlign, ...rest } = style;
  const { lineHeight = Math.round(1.4 * fontSize), ...box } = rest;
  // Keeps the style stable, so that the text doesn't re-render with each update of a sound.
  const text = useShallowMemo({
    color,
    fontFamily,
    fontSize,
    fontStyle,
    fontWeight,
    lineHeight,
    textAlign,
  });
  const marks = useMemo(() => {
    const emphasis = { ...primary.bold, color: colors.primary };
    const underlined: TextStyle = { ...primary.regular, textDecorationLine: 'underline' };
    return {
      tagStyles: { em: emphasis, i: emphasis, u: underlined, ins: underlined },
      bullet: (
        <Text style={{ color: colors.darkGray, ...bulletStyle(fontSize, lineHeight) }}>
          {Platform.OS === 'ios' ? '·' : '•'}
        </Text>
      ),
    };
  }, [primary, colors, fontSize, lineHeight]);
  return (
    <View style={{ marginVertical: 10, ...(box as ViewStyle) }}>
      <HtmlView html={children} source={source} style={text} {...marks} hasTableLines={false} />
    </View>
  );
};

/** Renders Markdown in the player's style. */
export const Markdown = ({ children, style }: MarkedProps) => (
  <Html style={style} source={children}>
    {useMemo(() => markdownToHtml(children), [children])}
  </Html>
);
