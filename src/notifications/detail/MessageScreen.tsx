import { useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { corner, shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { ActionButton, BodyText, Colors, Heading, ThemedContainer } from '../../ui';

type Props = {
  /** A scene that fills the head of the message. */
  picture?: ReactNode;
  /** The address of a picture that takes its place. */
  photo?: string;
  title?: string;
  text?: string;
  /** What else can be opened, above the button. */
  children?: ReactNode;
  buttonText: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

/** A message with one button below it. */
export const MessageScreen = ({
  picture,
  photo,
  title,
  text,
  children,
  buttonText,
  ...button
}: Props) => {
  const { isMobile } = useDimension();
  const [isPhotoLost, setPhotoLost] = useState(false);
  const hasPhoto = !!photo && !isPhotoLost;
  // A photo keeps its form, so on phones it would leave a page half empty.
  const isCard = !isMobile || hasPhoto;
  const { color } = useStyledTheme();
  const end = (
    <>
      {children}
      <ActionButton
        {...button}
        title={buttonText}
        containerStyle={isMobile ? styles.action : styles.cardAction}
      />
    </>
  );
  return (
    <ThemedContainer safeArea style={isCard && { backgroundColor: color.lightPrimary }}>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.page, isCard && styles.room]}>
        <View style={isCard ? styles.card : styles.phone}>
          {hasPhoto ? (
            <Image
              source={{ uri: photo }}
              style={styles.photo}
              aria-hidden
              onError={() => setPhotoLost(true)}
            />
          ) : (
            <View style={isCard ? styles.cardScene : styles.scene}>{picture}</View>
          )}
          <View style={[styles.words, !isCard && styles.sheet]}>
            <Heading level="title" centred>
              {title}
            </Heading>
            {!!text && <BodyText centred>{text}</BodyText>}
            {!isMobile && end}
          </View>
        </View>
      </ScrollView>
      {/* Thumbs reach for it at the window's end. */}
      {isMobile && end}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  room: { justifyContent: 'center', padding: space.m },
  phone: { flexGrow: 1 },
  card: {
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
  photo: { width: '100%', aspectRatio: 1.618, backgroundColor: Colors.surface },
  scene: { flexGrow: 1, minHeight: 220 },
  cardScene: { height: 260 },
  words: { alignItems: 'center', gap: space.m, padding: space.l },
  // Lies on the picture's lower edge.
  sheet: {
    marginTop: -corner.sheet,
    paddingTop: space.xl,
    borderTopLeftRadius: corner.sheet,
    borderTopRightRadius: corner.sheet,
    backgroundColor: 'white',
  },
  action: { alignSelf: 'stretch' },
  cardAction: { alignSelf: 'stretch', marginBottom: space.s },
});
