import { QueryKeys } from '@talkvane/hooks';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useProfileImageApi } from '../../session';

export type AvatarIconProps = {
  personId: number;
  size?: number;
  /** Base64 of a JPEG that replaces the image from the server. */
  image?: string;
  style?: StyleProp<ViewStyle>;
};

/** A person's profile image, or a placeholder if it fails to load. */
export const AvatarIcon = ({ personId, size = 50, image, style }: AvatarIconProps) => {
  const { fetchImage } = useProfileImageApi();
  const { data } = useQuery<unknown>({
    queryKey: [QueryKeys.ProfileImage, personId],
    queryFn: () => fetchImage(personId, size),
  });
  const [unreadable, setUnreadable] = useState<string>();
  const base64 = image || (typeof data === 'string' ? data : '');
  const isShown = !!base64 && base64 !== unreadable;
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Image
        source={
          isShown ? { uri: `data:image/jpeg;base64,${base64}` } : require('../../assets/avatar.jpg')
        }
        onError={() => isShown && setUnreadable(base64)}
        style={styles.image}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  image: { width: '100%', height: '100%', resizeMode: 'cover' },
});
