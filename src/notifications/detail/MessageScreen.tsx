import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BodyTextProps } from '@talkvane/components';
import { radii, shadow, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { ActionButton, BodyText, Heading, ThemedContainer } from '../../ui';

type Props = {
  /** The image above the texts. */
  image?: ReactNode;
  title?: string;
  titleSize?: BodyTextProps['size'];
  text?: string;
  textSize?: BodyTextProps['size'];
  imageBelow?: ReactNode;
  /** Further controls, shown above the button. */
  children?: ReactNode;
  buttonText: string;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
};

/** Shows a message with one button below it, as a page, or as a card in wide windows. */
export const MessageScreen = ({
  image,
  title,
  titleSize = 'title',
  text,
  textSize,
  imageBelow,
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
          {image}
          <View style={styles.texts}>
            <Heading level={titleSize} centered>
              {title}
            </Heading>
            {!!text && (
              <BodyText size={textSize} centered>
                {text}
              </BodyText>
            )}
          </View>
          {imageBelow}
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
  texts: { gap: space.m, padding: space.l },
});
