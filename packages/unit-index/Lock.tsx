import { Icon, type IconProps } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

/** A lock that says why, for who can't see what a press would show. */
export const Lock = (look: Omit<IconProps, 'name'>) => {
  const { t } = useTranslation();
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel={t('studybundle.lessons.lockedInProgressTileMessage')}
    >
      <Icon name="lock" {...look} />
    </View>
  );
};
