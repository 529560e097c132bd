type HoverEffect = { dataSet?: object };

/** Hover effects for pressable elements. `page-style` defines them in CSS, for devices with a mouse. */
export const hoverEffects: Record<'card' | 'row' | 'link' | 'medal', HoverEffect> = {
  card: { dataSet: { mouse: 'card' } },
  row: { dataSet: { mouse: 'row' } },
  link: { dataSet: { mouse: 'link' } },
  /** Moves the medal, but has no shadow, which would show the image's rectangular frame. */
  medal: { dataSet: { mouse: 'medal' } },
};
