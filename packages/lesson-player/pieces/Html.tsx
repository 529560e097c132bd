import { useMemo } from 'react';
import { Platform, Text, View, type TextStyle, type ViewStyle } from 'react-native';
import { HtmlView, markdownToHtml } from '@talkvane/components';
import { useShallowMemo } from '@talkvane/utils';
import { useColors, useFont } from '../provider';

/**
 * Centers a bullet on the first line of its list item. Each platform needs its own values, because the bullet's
 * size differs.
 */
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

type MarkupProps = {
  children: string;
  /** The style of the text and of the box around it. */
  style: TextStyle;
  source?: string;
};

/** Renders HTML from the lesson's content in the player's style. */
export const Html = ({ children, style, source }: MarkupProps) => {
  const colors = useColors();
  const { primary } = useFont();
  const { color, fontFamily, fontSize = 16, fontStyle, fontWeight, textAlign, ...rest } = style;
  const { lineHeight = Math.round(1.4 * fontSize), ...box } = rest;
  // A stable object, because the text would otherwise re-render at each status update of a playing sound.
  const text = useShallowMemo({
    color,
    fontFamily,
    fontSize,
    fontStyle,
    fontWeight,
    lineHeight,
    textAlign,
  });
  const markupProps = useMemo(() => {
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
      <HtmlView
        html={children}
        source={source}
        style={text}
        {...markupProps}
        hasTableLines={false}
      />
    </View>
  );
};

/** Renders Markdown in the player's style. */
export const Markdown = ({ children, style }: MarkupProps) => (
  <Html style={style} source={children}>
    {useMemo(() => markdownToHtml(children), [children])}
  </Html>
);
