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

/** A person's round picture with their name below it. */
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
  // Compares the source as text: the same address in a new object is the same image, and won't load again.
  const picture = JSON.stringify(image);
  const awaitsPicture = isLoadingEnabled && !!picture;
  const [isCovered, setCovered] = useState(awaitsPicture);
  const [lastProps, setLastProps] = useState({ loading, picture, isLoadingEnabled });
  const hasNewPicture =
    lastProps.picture !== picture || lastProps.isLoadingEnabled !== isLoadingEnabled;
  if (hasNewPicture || lastProps.loading !== loading) {
    setLastProps({ loading, picture, isLoadingEnabled });
    setCovered(hasNewPicture ? awaitsPicture : loading);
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
            onLoadEnd={() => setCovered(false)}
            style={{ width: size, height: size, borderRadius: size / 2 }}
          />
        ) : (
          <Icon name="user" type="solid" color={color.white} size={size * 0.35} />
        )}
        {isCovered && (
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
