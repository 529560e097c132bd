import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

type Props = {
  /** The speaker's name, for screen readers. Without it, they skip the image. */
  name?: string;
  image?: ImageSourcePropType;
  size?: number;
};

/** The speaker's image, or an icon if there is none or it fails to load. */
export const ChatAvatar = ({ name, image, size = 40 }: Props) => {
  const { color } = useStyledTheme();
  const [failed, setFailed] = useState<ImageSourcePropType>();
  return (
    <View
      {...(name
        ? { accessible: true, accessibilityRole: 'image', accessibilityLabel: name }
        : { 'aria-hidden': true })}
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color.light1 },
      ]}
    >
      {image && failed !== image ? (
        <Image
          source={image}
          onError={() => setFailed(image)}
          style={{ width: size, height: size }}
        />
      ) : (
        <Icon name="user" type="solid" size={0.45 * size} color={color.dark3} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
