import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BodyTextProps } from '@talkvane/components';
import { radii, shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { ActionButton, BodyText, Heading, ThemedContainer } from '../../ui';

type Props = {
  /** Shown above the texts. */
  picture?: ReactNode;
  title?: string;
  titleSize?: BodyTextProps['size'];
  text?: string;
  textSize?: BodyTextProps['size'];
  pictureBelow?: ReactNode;
  /** Further controls, shown above the button. */
  children?: ReactNode;
  buttonText: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

/** A message with one button below it: a page, or a card in wide windows. */
export const MessageScreen = ({
  picture,
  title,
  titleSize = 'title',
  text,
  textSize,
  pictureBelow,
  children,
  buttonText,
  ...button
}: Props) => {
  const { color } = useStyledTheme();
  const { isLargeScreen } = useDimension();
  return (
    <ThemedContainer
      safeArea
      style={isLargeScreen && [styles.background, { backgroundColor: color.lightPrimary }]}
    >
      <View style={isLargeScreen ? styles.card : styles.page}>
        <ScrollView tabIndex={0} style={isLargeScreen && styles.cardScroll}>
          {picture}
          <View style={styles.words}>
            <Heading level={titleSize} centered>
              {title}
            </Heading>
            {!!text && (
              <BodyText size={textSize} centered>
                {text}
              </BodyText>
            )}
          </View>
          {pictureBelow}
        </ScrollView>
        {children}
        <ActionButton {...button} title={buttonText} />
      </View>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  background: { justifyContent: 'center', alignItems: 'center', padding: space.m },
  page: { flex: 1 },
  card: {
    flexShrink: 1,
    width: 520,
    borderRadius: radii.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
  cardScroll: { flexGrow: 0 },
  words: { gap: space.m, padding: space.l },
});
