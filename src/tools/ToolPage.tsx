import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { ThemedContainer } from '../ui';

/** A tool that is typed into: what stands at its end stays above the keyboard. */
export const ToolPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === 'ios' ? 'padding' : undefined}
    keyboardVerticalOffset={useHeaderHeight()}
    style={styles.fill}
  >
    <ThemedContainer safeArea>{children}</ThemedContainer>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
