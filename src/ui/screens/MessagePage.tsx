import { PageContent, SparePicture } from '@talkvane/components';
import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { besidePicture, useSheet } from '../look/sheet';
import { ThemedContainer } from '../look/ThemedContainer';

type Props = {
  picture: ImageSourcePropType;
  /** The words stand in the middle of a phone's page, which leaves no room for the picture. */
  isCentred?: boolean;
  /** What the page says. */
  children: ReactNode;
  /** The one way on. */
  button: ReactNode;
};

/** A page that says one thing and ends in one button. */
export const MessagePage = ({ picture, isCentred = false, children, button }: Props) => {
  const { isSheet, ground, sheet } = useSheet();
  return (
    <ThemedContainer safeArea style={ground}>
      <PageContent contentContainerStyle={isSheet && styles.middle}>
        {isSheet ? (
          <View style={[sheet, besidePicture.sheet, styles.sheet]}>
            <View aria-hidden style={[besidePicture.side, styles.side]}>
              <Image source={picture} resizeMode="contain" style={styles.picture} />
            </View>
            <View style={[besidePicture.content, styles.words, styles.middle]}>
              {children}
              {button}
            </View>
          </View>
        ) : (
          <>
            <View style={[styles.words, isCentred && [styles.page, styles.middle]]}>
              {children}
            </View>
            {!isCentred && <SparePicture source={picture} />}
            {button}
          </>
        )}
      </PageContent>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  sheet: { minHeight: 340 },
  side: { width: 320 },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  words: { gap: space.m },
  page: { flexGrow: 1 },
});
