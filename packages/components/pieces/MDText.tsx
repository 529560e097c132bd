import { useMemo } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import type { FontFamily } from '@talkvane/themes';
import { TestId } from '../base/test-ids';
import { VTText } from '../base/VTText';
import { HtmlView, HtmlWithinText } from '../html/HtmlView';
import { markdownToHtml } from '../html/markdown';

type MDTextProps = {
  children?: string;
  size?: number;
  fontFamily?: FontFamily;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  /** If false, the text is rendered as separate blocks and may contain lists and headings. */
  renderWithinText?: boolean;
};

/** Renders Markdown in the style of `VTText`. */
export const MDText = ({
  children = '',
  size = 14,
  fontFamily,
  color,
  style,
  testID = TestId.MD_TEXT,
  renderWithinText = true,
}: MDTextProps) => {
  const html = useMemo(() => markdownToHtml(children), [children]);
  return renderWithinText ? (
    <VTText fontFamily={fontFamily} color={color} fontSize={size} style={style} testID={testID}>
      <HtmlWithinText html={html} />
    </VTText>
  ) : (
    <HtmlView
      html={html}
      source={children}
      style={{
        ...StyleSheet.flatten(style),
        fontSize: size,
        lineHeight: size * 1.5,
        ...(color && { color }),
        ...(fontFamily && { fontFamily: fontFamily.regular.fontFamily }),
      }}
    />
  );
};
