import type { PersonBadge } from '../game-fetches';

export const TILE_WIDTH = 190;
/** The spaces before the first tile and after the last. */
const MARGINS = 30;

export type Placeholder = { id: string; isPlaceholder: true; title?: string };
type CarouselItem = (PersonBadge & { id: string }) | Placeholder;

/** The badges, and as many places for further ones as there is room beside them. */
export const carouselItems = (
  badges: PersonBadge[],
  width: number,
  placeholderTitle?: (position: number) => string,
): CarouselItem[] => {
  const room = width - (badges.length * TILE_WIDTH + MARGINS);
  const count = Math.max(Math.ceil(room / TILE_WIDTH), 0);
  const placeholders = Array.from({ length: count }, (_, index) => ({
    id: `placeholder-${index}`,
    isPlaceholder: true as const,
    title: placeholderTitle?.(badges.length + index),
  }));
  const held = badges.map((badge, index) => ({
    ...badge,
    id: `${badge.activityBadge?.id ?? `badge-${index}`}`,
  }));
  return [...held, ...placeholders];
};
