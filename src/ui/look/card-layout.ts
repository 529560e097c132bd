import { pageColumn, radii, shadow, space, styledTheme, useDimension } from '@talkvane/themes';
import { StyleSheet } from 'react-native';

/** Styles for pages with a text or a form: a full page on phones, a card on a background in wide windows. */
export const useCardLayout = () => {
  const { isLargeScreen: isCard } = useDimension();
  return {
    isCard,
    background: isCard && styles.background,
    card: isCard ? styles.card : pageColumn,
  };
};

const styles = StyleSheet.create({
  background: { backgroundColor: styledTheme.color.lightPrimary },
  card: {
    ...pageColumn,
    marginVertical: space.l,
    borderRadius: radii.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
});

/** Styles for a card of `useCardLayout` that has little content, and an image on its left. */
export const imageCard = StyleSheet.create({
  card: { flexDirection: 'row', marginVertical: 0 },
  side: {
    padding: space.l,
    justifyContent: 'center',
    backgroundColor: styledTheme.color.blueMediumJr,
  },
  content: { flex: 1, padding: space.xl },
});
