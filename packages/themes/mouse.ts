type Answer = { dataSet?: object };

/** For what is pressed: how it answers a mouse that rests on it. `page-style` draws it; fingers don't rest. */
export const mouse: Record<'card' | 'row' | 'link' | 'medal', Answer> = {
  card: { dataSet: { mouse: 'card' } },
  row: { dataSet: { mouse: 'row' } },
  link: { dataSet: { mouse: 'link' } },
  /** A picture of any outline, which a shadow would frame. */
  medal: { dataSet: { mouse: 'medal' } },
};
