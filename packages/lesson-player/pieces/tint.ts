import color from 'color';

/** A light, opaque tint of a color, for the background of texts and buttons. */
export const tint = (name: string) => color('white').mix(color(name), 0.1).hex();
