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
  /** When off, a change of picture never shows the indicator. */
  isLoadingEnabled?: boolean;
};

/** A person's round picture with the name under it. */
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
  // The same address in a new object is the same picture, and won't load again.
  const picture = JSON.stringify(image);
  const awaitsPicture = isLoadingEnabled && !!picture;
  const [isCovered, setCovered] = useState(awaitsPicture);
  const [drawn, setDrawn] = useState({ loading, picture, isLoadingEnabled });
  const hasNewPicture = drawn.picture !== picture || drawn.isLoadingEnabled !== isLoadingEnabled;
  if (hasNewPicture || drawn.loading !== loading) {
    setDrawn({ loading, picture, isLoadingEnabled });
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
