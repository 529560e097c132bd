import { FailedState } from '@talkvane/components';
import { StyleSheet } from 'react-native';
import type { ComponentProps } from 'react';
import { ThemedContainer } from '../look/ThemedContainer';

/** Stands in for a whole screen that can't be had. */
export const FailedPage = (props: ComponentProps<typeof FailedState>) => (
  <ThemedContainer safeArea style={styles.page}>
    <FailedState {...props} />
  </ThemedContainer>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center' } });
