import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageRetry } from '@talkvane/components';
import { rgba } from '@talkvane/themes';
import { Icon } from '../../pieces';
import { useColors } from '../../provider';

/** The speaker's image, or an icon in the speaker's color. */
export const Avatar = ({
  color,
  size = 40,
  image,
  style,
}: {
  color?: string;
  size?: number;
  image?: string;
  style?: StyleProp<ViewStyle>;
}) => {
  const colors = useColors();
  const tint = color ?? colors.primary;
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: rgba(tint, 0.1) },
        style,
      ]}
    >
      {image ? (
        <ImageRetry key={image} source={{ uri: image }} style={styles.image} />
      ) : (
        <Icon name="user" type="solid" size={size / 2.5} color={tint} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
});
