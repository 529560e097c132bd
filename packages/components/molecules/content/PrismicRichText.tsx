import { useMemo } from 'react';
import type { RichTextField } from '@prismicio/client';
import { htmlSerializer, renderRichText } from './html-serializer';

type PrismicRichTextProps = {
  field?: RichTextField;
  /** The font size of all texts, headings included. */
  fontSize?: number;
};

/** Renders a rich text from the content service. */
export const PrismicRichText = ({ field, fontSize }: PrismicRichTextProps) =>
  // Memoized, because the serializer creates new keys each time, which would remount all nodes.
  useMemo(
    () => renderRichText(field, (...node) => htmlSerializer(...node, fontSize)),
    [field, fontSize],
  );
