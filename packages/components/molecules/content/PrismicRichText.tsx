import { useMemo, type ReactNode } from 'react';
import { serialize } from '@prismicio/client/richtext';
import type { RichTextField } from '@prismicio/client';
import { defaultSerializer, htmlSerializer } from './html-serializer';

export type PrismicRichTextProps = {
  field?: RichTextField;
  /** One size for all of it. */
  fontSize?: number;
};

/** What an editor wrote in the content service. */
export const PrismicRichText = ({ field, fontSize }: PrismicRichTextProps) =>
  // The renderer numbers its nodes anew each time, which would draw all of them afresh.
  useMemo(
    () =>
      serialize<ReactNode>(
        field ?? [],
        (...node) => htmlSerializer(...node, fontSize) ?? defaultSerializer(...node),
      ),
    [field, fontSize],
  );
