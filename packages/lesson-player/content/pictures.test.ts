import { renderHook } from '@testing-library/react-native';
import { fetchPicture, useNaturalSize } from './pictures';

test('a picture that came ahead has its place from the first drawing', async () => {
  await fetchPicture('market.jpg');
  const sizes: unknown[] = [];
  renderHook(() => sizes.push(useNaturalSize('market.jpg')));
  expect(sizes[0]).toEqual({ width: 320, height: 240 });
});
