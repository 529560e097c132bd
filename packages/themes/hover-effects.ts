type HoverEffect = { dataSet?: object };

/** Hover effects for pressable elements. `page-style` defines them in CSS, for devices with a mouse. */
export const hoverEffects: Record<'card' | 'row' | 'link' | 'medal', HoverEffect> = {
  card: { dataSet: { mouse: 'card' } },
  row: { dataSet: { mouse: 'row' } },
  link: { dataSet: { mouse: 'link' } },
  /** Moves the medal up, without a shadow. A shadow would show the rectangular frame of the image. */
  medal: { dataSet: { mouse: 'medal' } },
};
