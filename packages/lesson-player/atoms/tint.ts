import color from 'color';

/** A colour thinned to a ground for texts and buttons. */
export const tint = (name: string) => color(name).alpha(0.1).string();
