import { ImageRetry } from '@talkvane/components';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { FontAwesomeProSolid } from '../../../ui';

type Props = {
  imageUrl?: string | null;
  toggle: () => void;
  isPlaying: boolean;
  style?: StyleProp<ViewStyle>;
};

export const MiniPlayer = ({ imageUrl, toggle, isPlaying, style }: Props) => {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      accessibilityLabel={isPlaying ? t('lp.audio.pause') : t('lp.audio.play')}
      onPress={toggle}
      style={[styles.image, style]}
    >
      {imageUrl && (
        <ImageRetry source={{ uri: imageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.shade}>
        <FontAwesomeProSolid name={isPlaying ? 'pause' : 'play'} size={30} color="white" />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  image: { width: '100%', aspectRatio: 1.5, overflow: 'hidden' },
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
