import color from 'color';

/** A colour thinned to a ground for texts and buttons, which nothing shines through. */
export const tint = (name: string) => color('white').mix(color(name), 0.1).hex();
