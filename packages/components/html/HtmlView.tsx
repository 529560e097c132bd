import { memo, useMemo, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type TextStyle } from 'react-native';
import { primaryFontFamily, styledTheme } from '@talkvane/themes';
import { linkTo } from '../controls/link-to';
import { HtmlTable } from './HtmlTable';
import { LINE_BREAK, tidySpaces, toWords, type Piece } from './line';
import {
  colorOf,
  isBlock,
  isElement,
  isSeen,
  parseHtml,
  webPage,
  type HtmlElement,
  type HtmlNode,
} from './parse';

export type HtmlViewProps = {
  html: string;
  /**
   * Draws an element in its own way, between the words of its line; `undefined` leaves it as it is.
   * `element.startIndex` tells apart elements of one text.
   */
  renderElement?: (element: HtmlElement, children: ReactNode) => ReactNode | undefined;
  /** The look of plain text. */
  style?: TextStyle;
  /** Looks laid over it, by the name of the element. */
  tagStyles?: Readonly<Record<string, TextStyle>>;
};

const { bold, italic } = primaryFontFamily;
const { color } = styledTheme;

const defaults: Record<string, TextStyle> = {
  b: bold,
  strong: bold,
  th: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  ins: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  a: { color: color.primary, textDecorationLine: 'underline' },
  sub: { fontSize: 12 },
  sup: { fontSize: 12 },
  h1: { ...bold, fontSize: 28, lineHeight: 34 },
  h2: { ...bold, fontSize: 24, lineHeight: 30 },
  h3: { ...bold, fontSize: 20, lineHeight: 26 },
  h4: { ...bold, fontSize: 18, lineHeight: 24 },
  h5: bold,
  h6: bold,
};

type Look = { style: TextStyle; href?: string };

/** Draws only what is shown: what a caller leaves out costs nothing. */
const Drawn = ({ draw }: { draw: () => ReactNode }) => draw();

const artist = ({ renderElement, tagStyles }: Omit<HtmlViewProps, 'html' | 'style'>) => {
  const lookOf = (element: HtmlElement, { style, href }: Look): Look => {
    const colored = colorOf(element);
    return {
      style: {
        ...style,
        ...defaults[element.name],
        ...tagStyles?.[element.name],
        ...(colored && { color: colored }),
      },
      href: element.name === 'a' ? webPage(element.attribs.href) : href,
    };
  };

  const own = (element: HtmlElement, look: Look) =>
    renderElement?.(element, <Drawn draw={() => draw(element.children, lookOf(element, look))} />);

  const toPieces = (nodes: HtmlNode[], look: Look): Piece[] =>
    nodes.filter(isSeen).flatMap((node): Piece[] => {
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
      <Text key={key} style={style} {...(href && linkTo(href))}>
        {text}
      </Text>
    );
  };

  const drawLine = (nodes: HtmlNode[], look: Look, key: number, heading?: boolean) => {
    const line = tidySpaces(toPieces(nodes, look));
    if (!line.length) return null;
    if (line.every((piece) => 'text' in piece)) {
      return (
        <Text key={key} selectable role={heading ? 'heading' : undefined} style={look.style}>
          {line.map(drawPiece)}
        </Text>
      );
    }
    const { fontSize = 16, textAlign } = look.style;
    const justifyContent = textAlign === 'center' ? 'center' : 'flex-start';
    return (
      <View key={key} style={[styles.words, { columnGap: fontSize / 4, justifyContent }]}>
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
      </View>
    );
  };

  const drawList = (list: HtmlElement, look: Look) =>
    list.children.filter(isElement).map((item, index) => (
      <View key={index} role="listitem" style={styles.item}>
        <Text style={look.style}>
          {list.name === 'ol' ? `${(Number(list.attribs.start) || 1) + index}.` : '•'}
        </Text>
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
      return (
        <View key={key} role="list" style={styles.list}>
          {drawList(element, look)}
        </View>
      );
    }
    if (name === 'table') {
      return (
        <HtmlTable
          key={key}
          table={element}
          drawCell={(cell) => draw(cell.children, lookOf(cell, look))}
        />
      );
    }
    if (/^h[1-6]$/.test(name)) return drawLine(children, look, key, true);
    return (
      <View key={key} style={name === 'blockquote' && styles.quote}>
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
    for (const node of nodes.filter(isSeen)) {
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
  return draw;
};

/**
 * Draws a text of the school's services from a table of elements. Nothing in it can run, and its
 * links open web pages only.
 */
export const HtmlView = memo(function HtmlView({
  html,
  renderElement,
  style,
  tagStyles,
}: HtmlViewProps) {
  const nodes = useMemo(() => parseHtml(html), [html]);
  const drawn = useMemo(
    () => artist({ renderElement, tagStyles })(nodes, { style: { ...styles.text, ...style } }),
    [nodes, renderElement, style, tagStyles],
  );
  return <View style={styles.blocks}>{drawn}</View>;
});

const styles = StyleSheet.create({
  text: { ...primaryFontFamily.regular, color: color.dark1, fontSize: 16, lineHeight: 24 },
  blocks: { rowGap: 10, alignSelf: 'stretch' },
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
