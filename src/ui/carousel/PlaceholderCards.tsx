import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { LIST_EDGE } from './CardList';

/** Four skeleton cards, shown while a carousel loads. */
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
