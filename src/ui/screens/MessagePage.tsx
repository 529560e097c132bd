import { PageContent } from '@talkvane/components';
import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { besidePicture, useSheet } from '../look/sheet';
import { ThemedContainer } from '../look/ThemedContainer';

type Props = {
  picture: ImageSourcePropType;
  /** What the page says. */
  children: ReactNode;
  /** The one way on. */
  button: ReactNode;
};

/** A page that says one thing, with a picture, and ends in one button. */
export const MessagePage = ({ picture, children, button }: Props) => {
  const { isSheet, ground, sheet } = useSheet();
  return (
    <ThemedContainer safeArea style={ground}>
      <PageContent contentContainerStyle={isSheet && styles.middle}>
        <View style={isSheet ? [sheet, besidePicture.sheet, styles.sheet] : styles.page}>
          <View aria-hidden style={isSheet ? [besidePicture.side, styles.side] : styles.top}>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
          </View>
          <View style={isSheet ? [besidePicture.content, styles.beside] : styles.below}>
            {children}
            <View style={isSheet ? styles.next : styles.foot}>{button}</View>
          </View>
        </View>
      </PageContent>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  sheet: { minHeight: 340 },
  side: { width: 320 },
  beside: { justifyContent: 'center', gap: space.m },
  next: { marginTop: space.m },
  page: { flexGrow: 1 },
  // The picture stands on the middle of the page, and the words below it.
  top: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 180,
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
  picture: { width: '100%', maxWidth: 300, aspectRatio: 4 / 3, flexShrink: 1 },
  below: { flexGrow: 1, flexBasis: 0, paddingTop: space.l, gap: space.m },
  foot: { marginTop: 'auto', paddingTop: space.l },
});
