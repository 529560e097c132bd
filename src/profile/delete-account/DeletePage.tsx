import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BodyText, Button, Heading, PageContent, ThemedContainer, useColors } from '../../ui';

type Props = {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
  isBusy?: boolean;
  /** A picture above the title; the content then stands in the middle. */
  picture?: ReactNode;
};

/** A page that says one thing and ends in one button. */
export const DeletePage = ({ title, text, button, onPress, isBusy = false, picture }: Props) => {
  const { secondary } = useColors();
  return (
    <ThemedContainer safeArea>
      <PageContent contentContainerStyle={styles.page}>
        <View style={[styles.content, !!picture && styles.middle]}>
          {picture}
          <Heading level="title" style={!!picture && styles.centered}>
            {title}
          </Heading>
          <BodyText style={!!picture && styles.centered}>{text}</BodyText>
        </View>
        <Button
          rounded
          color={secondary}
          style={styles.button}
          loading={isBusy}
          disabled={isBusy}
          onPress={onPress}
        >
          {button}
        </Button>
      </PageContent>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { gap: space.l },
  content: { flexGrow: 1, gap: space.m },
  middle: { justifyContent: 'center' },
  centered: { textAlign: 'center' },
  button: { justifyContent: 'center' },
});
