import { ChoiceMenu, useToastMessage } from '@talkvane/components';
import { QueryKeys } from '@talkvane/hooks';
import { pickImage, reportError, showAlert, type ImagePickerSource } from '@talkvane/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useProfileImageApi } from '../../session';
import { useColors } from '../../ui';
import { AvatarIcon, type AvatarIconProps } from './AvatarIcon';

type Props = Omit<AvatarIconProps, 'image'> & { containerStyle?: StyleProp<ViewStyle> };

/** The student's own profile image. Pressing it opens a menu to replace it. */
export const UploadProfileImageSelector = ({ containerStyle, ...avatar }: Props) => {
  const { t } = useTranslation();
  const { background } = useColors();
  const { showToast } = useToastMessage();
  const { imageMutation } = useProfileImageApi();
  const queryClient = useQueryClient();
  const [image, setImage] = useState<string>();

  const upload = async (base64: string) => {
    try {
      await imageMutation.mutateAsync(base64);
      setImage(base64);
      // For the other screens, such as the chat.
      queryClient.setQueryData([QueryKeys.ProfileImage, avatar.personId], base64);
      showToast({
        message: t('preferences.editProfile.success.changesTakeAWhile'),
        type: 'success',
      });
    } catch {
      showToast({ message: t('preferences.editProfile.error.description'), type: 'warning' });
    }
  };

  const pick = async (source: ImagePickerSource, denied: string) => {
    const picked = await pickImage(source).catch(reportError);
    if (!picked) {
      showToast({ message: t('vtapp.profile.badPicture'), type: 'warning' });
    } else if (picked.outcome === 'denied') {
      showAlert('', denied);
    } else if (picked.outcome === 'picked') {
      await upload(picked.base64);
    }
  };

  const isUploading = imageMutation.isPending;
  return (
    <View style={containerStyle}>
      <ChoiceMenu
        anchor={(open) => (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('vtapp.profile.changePicture')}
            aria-busy={isUploading}
            activeOpacity={0.8}
            disabled={isUploading}
            onPress={open}
          >
            <AvatarIcon {...avatar} image={image} />
            {isUploading && (
              <View style={styles.cover}>
                <ActivityIndicator color={background} />
              </View>
            )}
          </TouchableOpacity>
        )}
        choices={[
          {
            title: t('profile.selectPhoto'),
            onPress: () => void pick('library', t('preferences.cameraRollPermissionDenied')),
          },
          {
            title: t('profile.takePhoto'),
            onPress: () => void pick('camera', t('preferences.cameraPermissionDenied')),
          },
          { title: t('cancelCaption') },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
