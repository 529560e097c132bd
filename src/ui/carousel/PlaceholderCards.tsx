import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { LIST_EDGE } from './CardList';

/** Four cards without anything in them, where a carousel will be. */
export const PlaceholderCards = ({ card }: { card: (key: number) => ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ paddingHorizontal: LIST_EDGE }}
    aria-hidden
  >
    {[0, 1, 2, 3].map(card)}
  </ScrollView>
);
