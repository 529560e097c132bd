import type { PersonBadge } from '../game-fetches';
import { carouselItems } from './carousel-items';

test.each([
  [400, 1, 1],
  [380, 2, 0],
  [0, 1, 0],
  [1280, 1, 6],
])('a row that is %d wide and has %d badges gets %d placeholders', (width, held, room) => {
  const badges = Array.from({ length: held }, () => ({}) as PersonBadge);
  const items = carouselItems(badges, width, (position) => `${position}`).slice(held);
  expect(items).toHaveLength(room);
  expect(items[0] && 'title' in items[0] && items[0].title).toBe(room ? `${held}` : undefined);
});
