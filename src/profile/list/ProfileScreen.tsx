import { useScrollToTop } from '@react-navigation/native';
import { space } from '@talkvane/themes';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Heading, PageContent, ThemedContainer, useColors } from '../../ui';
import { ItemSelector } from './ItemSelector';
import { useProfileSections } from './sections';

export const ProfileScreen = () => {
  const sections = useProfileSections();
  const { background, separatorOnBackground } = useColors();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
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
                <Heading level="section" style={styles.title}>
                  {title}
                </Heading>
              </View>
            )}
            {data.map((item) => (
              <ItemSelector key={item.title} item={item} />
            ))}
          </View>
        ))}
      </PageContent>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: 14 },
  header: { padding: space.s, borderBottomWidth: 1 },
  title: { fontSize: 18 },
});
