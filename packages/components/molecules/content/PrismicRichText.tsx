import { useMemo } from 'react';
import type { RichTextField } from '@prismicio/client';
import { drawRichText, htmlSerializer } from './html-serializer';

type PrismicRichTextProps = {
  field?: RichTextField;
  /** One size for all of it. */
  fontSize?: number;
};

/** What an editor wrote in the content service. */
export const PrismicRichText = ({ field, fontSize }: PrismicRichTextProps) =>
  // The renderer numbers its nodes anew each time, which would draw all of them afresh.
  useMemo(
    () => drawRichText(field, (...node) => htmlSerializer(...node, fontSize)),
    [field, fontSize],
  );
