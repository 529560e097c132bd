import { corner, pageColumn, shadow, space, styledTheme, useDimension } from '@talkvane/themes';
import { StyleSheet } from 'react-native';

/** What is read or filled in: the page itself on phones, a sheet on a ground in wide windows. */
export const useSheet = () => {
  const { isLargeScreen: isSheet } = useDimension();
  return {
    isSheet,
    ground: isSheet && styles.ground,
    sheet: isSheet ? styles.sheet : pageColumn,
  };
};

const styles = StyleSheet.create({
  ground: { backgroundColor: styledTheme.color.lightPrimary },
  sheet: {
    ...pageColumn,
    marginVertical: space.l,
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
});

/** A sheet with little on it has a picture at its left. */
export const besidePicture = StyleSheet.create({
  sheet: { flexDirection: 'row', marginVertical: 0 },
  side: {
    padding: space.l,
    justifyContent: 'center',
    backgroundColor: styledTheme.color.blueMediumJr,
  },
  content: { flex: 1, padding: space.xl },
});
