import { useScrollToTop } from '@react-navigation/native';
import { pageRow, space } from '@talkvane/themes';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Heading, PageContent, ThemedContainer, useColors } from '../../ui';
import { ConfirmDeleteAccountModal } from '../delete-account/ConfirmDeleteAccountModal';
import { DeleteAccountButton } from '../delete-account/DeleteAccountButton';
import { useLFADeletion } from '../delete-account/useLFADeletion';
import { ItemSelector } from './ItemSelector';
import { useProfileSections } from './sections';

export const ProfileScreen = () => {
  const sections = useProfileSections();
  const { background, separatorOnBackground } = useColors();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const { isLFADeleteEnabled } = useLFADeletion();
  const [isDeleting, setIsDeleting] = useState(false);
  return (
    <ThemedContainer>
      <PageContent ref={page}>
        {sections.map(({ title, data }) => (
          <View key={title ?? 'card'} style={styles.section}>
            {!!title && (
              <View
                style={[
                  styles.header,
                  { backgroundColor: background, borderColor: separatorOnBackground },
                ]}
              >
                <Heading level="subtitle">{title}</Heading>
              </View>
            )}
            {data.map((item) => (
              <ItemSelector key={item.title} item={item} />
            ))}
          </View>
        ))}
        {isLFADeleteEnabled && <DeleteAccountButton action={() => setIsDeleting(true)} />}
      </PageContent>
      <ConfirmDeleteAccountModal visible={isDeleting} onDismiss={() => setIsDeleting(false)} />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 14 },
  header: { ...pageRow, paddingVertical: space.s, borderBottomWidth: 1 },
});
