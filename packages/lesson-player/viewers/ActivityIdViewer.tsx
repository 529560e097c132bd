import { StyleSheet } from 'react-native';
import { mediaQueryValues, ThemedText, ThemedView } from '../pieces';

/** Shows authors the id of the slide's content. */
export const ActivityIdViewer = ({ id }: { id: string }) => (
  <ThemedView style={[styles.badge, { padding: mediaQueryValues().extraSmall }]}>
    <ThemedText type="onPrimary">{id}</ThemedText>
  </ThemedView>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 0, bottom: 0, borderTopLeftRadius: 10 },
});
