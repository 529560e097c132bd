import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space, useDimension } from '@talkvane/themes';
import { ActionButton, BodyText, Heading, ThemedContainer } from '../../ui';

type Props = {
  picture?: ReactNode;
  title: string;
  text?: string;
  buttonText: string;
  onPress: () => void;
};

/** A message with one button below it. */
export const MessageScreen = ({ picture, title, text, buttonText, onPress }: Props) => {
  const { isMobile } = useDimension();
  const button = (
    <ActionButton title={buttonText} onPress={onPress} containerStyle={styles.action} />
  );
  return (
    <ThemedContainer safeArea>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {picture}
        <Heading level="title" centred>
          {title}
        </Heading>
        {!!text && <BodyText centred>{text}</BodyText>}
        {!isMobile && button}
      </ScrollView>
      {/* Thumbs reach for it at the window's end. */}
      {isMobile && button}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingVertical: space.l,
    paddingHorizontal: space.l,
  },
  action: { alignSelf: 'stretch' },
});
