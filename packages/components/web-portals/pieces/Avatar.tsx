import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType, type ViewProps } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { VTText } from '../../base/VTText';
import { Icon } from '../../icons/Icon';

type AvatarProps = ViewProps & {
  image?: ImageSourcePropType;
  name?: string;
  size?: number;
  loading?: boolean;
  /** If false, the loading indicator never appears when the image changes. */
  isLoadingEnabled?: boolean;
};

/** A person's round image with their name below it. */
export const Avatar = ({
  image,
  name,
  size = 80,
  loading = true,
  isLoadingEnabled = true,
  style,
  ...rest
}: AvatarProps) => {
  const { color } = useStyledTheme();
  // The same URL in a new object isn't a new image, and needs no loading indicator.
  const imageKey = JSON.stringify(image);
  const hasImageToLoad = isLoadingEnabled && !!imageKey;
  const [isLoading, setIsLoading] = useState(hasImageToLoad);
  const [lastProps, setLastProps] = useState({ loading, imageKey, isLoadingEnabled });
  const hasNewImage =
    lastProps.imageKey !== imageKey || lastProps.isLoadingEnabled !== isLoadingEnabled;
  if (hasNewImage || lastProps.loading !== loading) {
    setLastProps({ loading, imageKey, isLoadingEnabled });
    setIsLoading(hasNewImage ? hasImageToLoad : loading);
  }

  return (
    <View {...rest} style={[{ width: size }, style]}>
      <View
        style={[
          styles.circle,
          { width: size, height: size, borderRadius: size, backgroundColor: color.border },
        ]}
      >
        {image ? (
          <Image
            source={image}
            onLoadEnd={() => setIsLoading(false)}
            style={{ width: size, height: size, borderRadius: size / 2 }}
          />
        ) : (
          <Icon name="user" type="solid" color={color.white} size={size * 0.35} />
        )}
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.cover, { borderRadius: size }]}>
            <Loading />
          </View>
        )}
      </View>
      {!!name && (
        <VTText
          fontType="bold"
          fontSize={16}
          lineHeight={20}
          textAlign="center"
          style={styles.name}
        >
          {name}
        </VTText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  name: { marginTop: 8, fontWeight: '700' },
});
