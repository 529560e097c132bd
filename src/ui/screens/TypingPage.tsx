import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { ThemedContainer } from '../look/ThemedContainer';

/** A screen that is typed into: what stands at its end stays above the keyboard. */
export const TypingPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={useHeaderHeight()}
    style={styles.fill}
  >
    <ThemedContainer safeArea>{children}</ThemedContainer>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
