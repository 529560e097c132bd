import { memo, useMemo, type ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type TextStyle,
  type ViewProps,
} from 'react-native';
import { primaryFontFamily, styledTheme } from '@talkvane/themes';
import { useSpokenText } from '../base/spoken';
import { linkTo } from '../controls/link-to';
import { HtmlTable } from './HtmlTable';
import { LINE_BREAK, tidyLine, toWords, type Piece } from './line';
import {
  colorOf,
  isBlock,
  isElement,
  isDrawn,
  linkAddress,
  parseHtml,
  webPage,
  type HtmlElement,
  type HtmlNode,
} from './parse';

type HtmlViewProps = {
  html: string;
  /** What the text was written as, if not in HTML. */
  source?: string;
  /**
   * Draws an element in its own way, between the words of its line; `undefined` leaves it as it is.
   * `element.startIndex` tells apart elements of one text.
   */
  renderElement?: (element: HtmlElement, children: ReactNode) => ReactNode | undefined;
  /** The look of the text apart from its elements. */
  style?: TextStyle;
  /** Looks laid over it, by the name of the element. */
  tagStyles?: Readonly<Record<string, TextStyle>>;
  /** What stands before the items of a list without numbers. */
  bullet?: ReactNode;
  /** Tables have lines around their cells unless this is off. */
  hasTableLines?: boolean;
};

const { color } = styledTheme;

const TEXT_SIZE = 16;

/** The looks of elements, in the typeface and in proportion to the size of the text around them. */
const defaultsFor = (size: number): Record<string, TextStyle> => {
  const scale = size / TEXT_SIZE;
  const bold: TextStyle = { fontWeight: '700' };
  const italic: TextStyle = { fontStyle: 'italic' };
  const underlined: TextStyle = { textDecorationLine: 'underline' };
  const struck: TextStyle = { textDecorationLine: 'line-through' };
  const raised: TextStyle = { fontSize: 12 * scale };
  const heading = (points: number): TextStyle => ({
    ...bold,
    fontSize: points * scale,
    lineHeight: (points + 6) * scale,
  });
  return {
    b: bold,
    strong: bold,
    th: bold,
    i: italic,
    em: italic,
    u: underlined,
    ins: underlined,
    s: struck,
    strike: struck,
    del: struck,
    a: { color: color.primary, ...underlined },
    sub: raised,
    sup: raised,
    h1: heading(28),
    h2: heading(24),
    h3: heading(20),
    h4: heading(18),
    h5: bold,
    h6: bold,
  };
};

type Look = { style: TextStyle; href?: string };

/** Draws only what is shown: what a caller leaves out costs nothing. */
const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

/** Words and what stands between them, apart as far as letters of their size are. */
const Words = ({ gap, style, ...rest }: ViewProps & { gap: number }) => {
  const { fontScale } = useWindowDimensions();
  return <View {...rest} style={[styles.words, { columnGap: gap * fontScale }, style]} />;
};

const artist = ({
  renderElement,
  tagStyles,
  bullet,
  hasTableLines,
  size = TEXT_SIZE,
  spoken,
}: Omit<HtmlViewProps, 'html' | 'style'> & {
  size?: number;
  spoken?: ReturnType<typeof useSpokenText>;
}) => {
  const defaults = defaultsFor(size);

  const lookOf = (element: HtmlElement, { style, href }: Look): Look => {
    const colored = colorOf(element);
    return {
      style: {
        ...style,
        ...defaults[element.name],
        ...tagStyles?.[element.name],
        ...(colored && { color: colored }),
      },
      href: element.name === 'a' ? linkAddress(element.attribs.href) : href,
    };
  };

  const own = (element: HtmlElement, look: Look) =>
    renderElement?.(element, <Drawn draw={() => draw(element.children, lookOf(element, look))} />);

  const toPieces = (nodes: HtmlNode[], look: Look): Piece[] =>
    nodes.filter(isDrawn).flatMap((node): Piece[] => {
      if (!isElement(node)) {
        return 'data' in node ? [{ text: node.data.replace(/[ \t\r\n\f]+/g, ' '), ...look }] : [];
      }
      if (node.name === 'br') return [{ text: LINE_BREAK }];
      const element = own(node, look);
      if (element !== undefined) return [{ element }];
      return toPieces(node.children, lookOf(node, look));
    });

  const drawPiece = (piece: Piece, key: number) => {
    if (!('text' in piece)) return <View key={key}>{piece.element}</View>;
    const { text, style, href } = piece;
    return (
      <Text key={key} {...spoken} selectable style={style} {...(href && linkTo(href))}>
        {text}
      </Text>
    );
  };

  const drawLine = (nodes: HtmlNode[], look: Look, key: number, heading?: boolean) => {
    const line = tidyLine(toPieces(nodes, look));
    if (!line.length) return null;
    if (line.every((piece) => 'text' in piece)) {
      return (
        <Text
          key={key}
          {...spoken}
          selectable
          role={heading ? 'heading' : undefined}
          style={look.style}
        >
          {line.map(drawPiece)}
        </Text>
      );
    }
    const { fontSize = 16, textAlign } = look.style;
    const justifyContent = textAlign === 'center' ? 'center' : 'flex-start';
    return (
      <Words key={key} gap={fontSize / 4} style={{ justifyContent }}>
        {toWords(line).map((word, index) => {
          const [first] = word;
          if ('text' in first && first.text === LINE_BREAK)
            return <View key={index} style={styles.break} />;
          return word.length === 1 ? (
            drawPiece(first, index)
          ) : (
            <View key={index} style={styles.word}>
              {word.map(drawPiece)}
            </View>
          );
        })}
      </Words>
    );
  };

  const drawList = (list: HtmlElement, look: Look) =>
    list.children.filter(isElement).map((item, index) => (
      <View key={index} role="listitem" style={styles.item}>
        {list.name === 'ol' || !bullet ? (
          <Text style={look.style}>
            {list.name === 'ol' ? `${(Number(list.attribs.start) || 1) + index}.` : '•'}
          </Text>
        ) : (
          bullet
        )}
        <View style={styles.itemText}>{draw(item.children, lookOf(item, look))}</View>
      </View>
    ));

  const drawBlock = (element: HtmlElement, outer: Look, key: number): ReactNode => {
    const drawn = own(element, outer);
    if (drawn !== undefined) return <View key={key}>{drawn}</View>;
    const look = lookOf(element, outer);
    const { name, attribs, children } = element;
    if (name === 'hr') return <View key={key} style={styles.rule} />;
    if (name === 'img') {
      const uri = webPage(attribs.src);
      const width = Number(attribs.width) || undefined;
      const aspectRatio = (width && width / Number(attribs.height)) || 16 / 9;
      return (
        uri && (
          <Image
            key={key}
            source={{ uri }}
            accessibilityLabel={attribs.alt}
            resizeMode="contain"
            style={[styles.image, { aspectRatio, maxWidth: width }]}
          />
        )
      );
    }
    if (name === 'ul' || name === 'ol') {
      const { paddingLeft, ...style } = look.style;
      return (
        <View key={key} role="list" style={[styles.list, { paddingLeft }]}>
          {drawList(element, { ...look, style })}
        </View>
      );
    }
    if (name === 'table') {
      return (
        <HtmlTable
          key={key}
          table={element}
          hasLines={hasTableLines}
          drawCell={(cell) => draw(cell.children, lookOf(cell, look))}
        />
      );
    }
    if (/^h[1-6]$/.test(name)) return drawLine(children, look, key, true);
    return (
      <View key={key} style={[styles.blocks, name === 'blockquote' && styles.quote]}>
        {draw(children, look)}
      </View>
    );
  };

  /** Blocks below each other, and what stands between them as lines of their own. */
  const draw = (nodes: HtmlNode[], look: Look): ReactNode => {
    const drawn: ReactNode[] = [];
    let line: HtmlNode[] = [];
    const endLine = () => {
      const key = line[0]?.startIndex;
      if (line.length) drawn.push(drawLine(line, look, key ?? 0));
      line = [];
    };
    for (const node of nodes.filter(isDrawn)) {
      if (isElement(node) && isBlock(node)) {
        endLine();
        drawn.push(drawBlock(node, look, node.startIndex!));
      } else {
        line.push(node);
      }
    }
    endLine();
    return drawn.filter(Boolean);
  };

  /** Blocks as one text, with an empty line between them. */
  const drawWithin = (blocks: HtmlElement[]) =>
    tidyLine(
      blocks.flatMap((block, index) => [
        ...(index ? [{ text: LINE_BREAK }, { text: LINE_BREAK }] : []),
        ...toPieces([block], { style: {} }),
      ]),
    ).map(drawPiece);

  return { draw, drawWithin };
};

/**
 * Draws a text of the school's services from a table of elements. Nothing in it can run, and its
 * links open web pages and letters only.
 */
export const HtmlView = memo(function HtmlView({
  html,
  source = html,
  style,
  ...marks
}: HtmlViewProps) {
  const nodes = useMemo(() => parseHtml(html), [html]);
  const { draw } = artist({ ...marks, size: style?.fontSize, spoken: useSpokenText(source) });
  return (
    <View style={[styles.blocks, styles.wide]}>
      {draw(nodes, { style: { ...styles.text, ...style } })}
    </View>
  );
});

/** The paragraphs of an HTML text within a text, whose look they take on. */
export const HtmlWithinText = ({ html }: { html: string }) =>
  artist({}).drawWithin(parseHtml(html).filter(isElement));

const styles = StyleSheet.create({
  text: { ...primaryFontFamily.regular, color: color.dark1, fontSize: TEXT_SIZE, lineHeight: 24 },
  blocks: { rowGap: 10 },
  wide: { alignSelf: 'stretch' },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  word: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  break: { width: '100%' },
  list: { rowGap: 5 },
  item: { flexDirection: 'row', columnGap: 10 },
  itemText: { flex: 1, rowGap: 5 },
  rule: { height: 1, backgroundColor: color.dark1, opacity: 0.2 },
  quote: { paddingLeft: 15 },
  image: { width: '100%' },
});
