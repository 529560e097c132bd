import type { Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { space } from '@talkvane/themes';

const WIDEST = 720;

type PageContentProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** A page that scrolls; its content keeps to the middle of a wide window. */
export const PageContent = ({ contentContainerStyle, ...rest }: PageContentProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    {...rest}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: WIDEST + 2 * space.m,
    alignSelf: 'center',
    padding: space.m,
  },
});
