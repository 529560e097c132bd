import type { PersonBadge } from '../game-fetches';
import { carouselItems } from './carousel-items';

test.each([
  [400, 1, 1],
  [380, 2, 0],
  [0, 1, 0],
  [1280, 1, 6],
])('a row %d wide with %d badges has room for %d more', (width, held, room) => {
  const badges = Array.from({ length: held }, () => ({}) as PersonBadge);
  const items = carouselItems(badges, width, (position) => `${position}`).slice(held);
  expect(items).toHaveLength(room);
  expect(items[0] && 'title' in items[0] && items[0].title).toBe(room ? `${held}` : undefined);
});
