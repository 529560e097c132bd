import { corner, pageColumn, shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { StyleSheet } from 'react-native';

/** What is read from top to bottom: the page itself on phones, a sheet on a ground in wide windows. */
export const useSheet = () => {
  const { isLargeScreen } = useDimension();
  const { color } = useStyledTheme();
  return isLargeScreen
    ? { ground: { backgroundColor: color.lightPrimary }, sheet: styles.sheet }
    : { sheet: pageColumn };
};

const styles = StyleSheet.create({
  sheet: {
    ...pageColumn,
    marginVertical: space.l,
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
});
