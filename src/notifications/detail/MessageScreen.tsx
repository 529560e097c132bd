import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space } from '@talkvane/themes';
import { ActionButton, BodyText, Heading, ThemedContainer } from '../../ui';

type Props = {
  picture?: ReactNode;
  title: string;
  text?: string;
  buttonText: string;
  onPress: () => void;
};

/** A message with one button below it. */
export const MessageScreen = ({ picture, title, text, buttonText, onPress }: Props) => (
  <ThemedContainer safeArea>
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      {picture}
      <Heading level="title" centred>
        {title}
      </Heading>
      {!!text && <BodyText centred>{text}</BodyText>}
    </ScrollView>
    <ActionButton title={buttonText} onPress={onPress} />
  </ThemedContainer>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.l,
    paddingHorizontal: space.l,
  },
});
