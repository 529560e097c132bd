import MarkdownIt from 'markdown-it';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import Markdown, { type MarkdownProps, type RenderFunction } from 'react-native-markdown-display';
import type { FontFamily } from '@talkvane/themes';
import { TestId } from '../base/test-ids';
import { VTText } from '../base/VTText';

type MDTextProps = {
  children?: string;
  size?: number;
  fontFamily?: FontFamily;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  /** When off, the text is drawn in blocks of its own and may hold lists and headings. */
  renderWithinText?: boolean;
};

/** The renderer's own is an old one, which some texts keep busy for seconds. */
const parser = new MarkdownIt({ typographer: true }) as unknown as MarkdownProps['markdownit'];

const inline: RenderFunction = (node, children) => (
  <Text key={node.key}>
    {node.type === 'paragraph' && node.index > 0 && '\n\n'}
    {children}
  </Text>
);
/** A text can hold only texts, so what the renderer makes a box of becomes one. */
const withinText = { body: inline, paragraph: inline };

const mayOpen = (address: string) => /^(https?|mailto):/i.test(address);

/** Markdown in the kit's text style. */
export const MDText = ({
  children = '',
  size = 14,
  fontFamily,
  color,
  style,
  testID = TestId.MD_TEXT,
  renderWithinText = true,
}: MDTextProps) =>
  renderWithinText ? (
    <VTText fontFamily={fontFamily} color={color} fontSize={size} style={style} testID={testID}>
      <Markdown markdownit={parser} rules={withinText} onLinkPress={mayOpen}>
        {children}
      </Markdown>
    </VTText>
  ) : (
    <Markdown
      markdownit={parser}
      onLinkPress={mayOpen}
      style={{
        text: {
          ...StyleSheet.flatten(style),
          fontSize: size,
          color,
          fontFamily: fontFamily?.regular.fontFamily,
        },
        textgroup: { color },
      }}
    >
      {children}
    </Markdown>
  );
