import { FailedState } from '@talkvane/components';
import { StyleSheet } from 'react-native';
import type { ComponentProps } from 'react';
import { ThemedContainer } from '../look/ThemedContainer';

/** Replaces a whole screen that fails to load. */
export const FailedPage = (props: ComponentProps<typeof FailedState>) => (
  <ThemedContainer safeArea style={styles.page}>
    <FailedState {...props} />
  </ThemedContainer>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center' } });
