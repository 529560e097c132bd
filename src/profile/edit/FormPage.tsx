import { useHeaderHeight } from '@react-navigation/elements';
import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { PageContent, ThemedContainer } from '../../ui';

/** Keeps the field that is typed into above the keyboard. */
export const FormPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === 'ios' ? 'padding' : undefined}
    keyboardVerticalOffset={useHeaderHeight()}
    style={styles.fill}
  >
    <ThemedContainer safeArea>
      <PageContent contentContainerStyle={styles.page}>{children}</PageContent>
    </ThemedContainer>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: 12, maxWidth: 520 + 2 * 12, paddingBottom: space.xl },
});
