import { space } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageContent, TypingPage } from '../../ui';

/** A form of the profile, no wider than its fields need. */
export const FormPage = ({ children }: { children: ReactNode }) => (
  <TypingPage>
    <PageContent contentContainerStyle={styles.page}>{children}</PageContent>
  </TypingPage>
);

const styles = StyleSheet.create({
  page: { paddingBottom: space.xl },
});
