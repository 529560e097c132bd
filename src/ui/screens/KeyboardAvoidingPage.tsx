import { useHeaderHeight } from '@react-navigation/elements';
import { isWebPlatform } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** A screen with text fields, which shrinks so that the keyboard covers none of them. */
export const KeyboardAvoidingPage = ({ children, style }: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={useHeaderHeight()}
    style={styles.fill}
  >
    <ThemedContainer safeArea style={[isWebPlatform && styles.low, style]}>
      {children}
    </ThemedContainer>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Lets the page scroll, because it may be higher than a phone in landscape.
  low: { overflow: 'auto' } as object,
});
