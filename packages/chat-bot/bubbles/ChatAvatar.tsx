import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

type Props = {
  /** Who speaks, where that is to be heard. */
  name?: string;
  image?: ImageSourcePropType;
  size?: number;
};

/** A face, or the sign for one where there is no picture or it can't be had. */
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
