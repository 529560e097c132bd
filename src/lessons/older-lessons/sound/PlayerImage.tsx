import { ImageRetry } from '@talkvane/components';
import { StyleSheet } from 'react-native';

export const PlayerImage = ({ url }: { url?: string | null }) =>
  url && <ImageRetry source={{ uri: url }} resizeMode="cover" style={styles.image} />;

const styles = StyleSheet.create({
  image: {
    flexShrink: 1,
    aspectRatio: 1.5,
    height: '100%',
    maxWidth: '100%',
    alignSelf: 'center',
    marginTop: 10,
    marginBottom: 20,
    borderRadius: 10,
  },
});
