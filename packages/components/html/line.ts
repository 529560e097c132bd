import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** A stretch of a line: text in one style, or an element that the caller draws. */
export type Piece = { text: string; style?: TextStyle; href?: string } | { element: ReactNode };

export const LINE_BREAK = '\n';

/** Leaves one space between words however many the text has, and none at the ends of lines. */
const tidySpaces = (pieces: Piece[]): Piece[] => {
  const line: Piece[] = [];
  let isAfterSpace = true;
  for (const piece of pieces) {
    if (!('text' in piece)) {
      line.push(piece);
      isAfterSpace = false;
      continue;
    }
    const text =
      isAfterSpace && piece.text !== LINE_BREAK ? piece.text.replace(/^ /, '') : piece.text;
    if (!text) continue;
    line.push({ ...piece, text });
    isAfterSpace = /[ \n]$/.test(text);
  }
  const last = line.at(-1);
  if (last && 'text' in last) {
    const text = last.text.replace(/[ \n]$/, '');
    if (text) line[line.length - 1] = { ...last, text };
    else line.pop();
  }
  return line;
};

/** Quotes as they are printed: opening before a word, whatever its style, and closing elsewhere. */
const printQuotes = (line: Piece[]): Piece[] => {
  const printed = line
    .map((piece) => ('text' in piece ? piece.text : '_'))
    .join('')
    .replace(/(^|[\s([{–—-])(["']+)/g, (_, before: string, signs: string) =>
      before.concat(signs.replaceAll('"', '“').replaceAll("'", '‘')),
    )
    .replaceAll('"', '”')
    .replaceAll("'", '’');
  let end = 0;
  return line.map((piece) => {
    const start = end;
    end += 'text' in piece ? piece.text.length : 1;
    return 'text' in piece ? { ...piece, text: printed.slice(start, end) } : piece;
  });
};

export const tidyLine = (pieces: Piece[]) => printQuotes(tidySpaces(pieces));

/**
 * The words of a line, each with what touches it: a blank and its full stop stay together. A line
 * break stands alone.
 */
export const toWords = (line: Piece[]): Piece[][] => {
  const words: Piece[][] = [[]];
  for (const piece of line) {
    if (!('text' in piece)) {
      words.at(-1)!.push(piece);
    } else if (piece.text === LINE_BREAK) {
      words.push([piece], []);
    } else {
      piece.text.split(' ').forEach((text, index) => {
        if (index) words.push([]);
        if (text) words.at(-1)!.push({ ...piece, text });
      });
    }
  }
  return words.filter((word) => word.length);
};
