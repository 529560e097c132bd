import { FillerImage, PageContent } from '@talkvane/components';
import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { imageCard, useCardLayout } from '../look/card-layout';
import { ThemedContainer } from '../look/ThemedContainer';

type Props = {
  image: ImageSourcePropType;
  /** On phones, centers the texts and leaves out the image. */
  isCentered?: boolean;
  children: ReactNode;
  button: ReactNode;
};

/** A page with a message and one button. */
export const MessagePage = ({ image, isCentered = false, children, button }: Props) => {
  const { isCard, background, card } = useCardLayout();
  return (
    <ThemedContainer safeArea style={background}>
      <PageContent contentContainerStyle={isCard && styles.middle}>
        {isCard ? (
          <View style={[card, imageCard.card, styles.sheet]}>
            <View aria-hidden style={[imageCard.side, styles.side]}>
              <Image source={image} resizeMode="contain" style={styles.image} />
            </View>
            <View style={[imageCard.content, styles.texts, styles.middle]}>
              {children}
              {button}
            </View>
          </View>
        ) : (
          <>
            <View style={[styles.texts, isCentered && [styles.page, styles.middle]]}>
              {children}
            </View>
            {!isCentered && <FillerImage source={image} />}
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
  image: { width: '100%', aspectRatio: 4 / 3 },
  texts: { gap: space.m },
  page: { flexGrow: 1 },
});
