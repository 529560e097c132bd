import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/** Four cards without anything in them, where a carousel will be. */
export const PlaceholderCards = ({ card }: { card: (key: number) => ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} aria-hidden>
    {[0, 1, 2, 3].map(card)}
  </ScrollView>
);
