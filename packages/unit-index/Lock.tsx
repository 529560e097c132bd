import { Icon, type IconProps } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

/** The explanation of how to unlock a lesson or a whole level. */
export const useUnlockHint = (isLevelLocked: boolean) => {
  const { t } = useTranslation();
  return t(
    isLevelLocked ? 'vtapp.lessons.levelLocked' : 'studybundle.lessons.lockedInProgressTileMessage',
  );
};

type Props = Omit<IconProps, 'name'> & { isLevelLocked: boolean };

/** A lock icon. Screen readers read how to unlock the lesson or the level. */
export const Lock = ({ isLevelLocked, ...iconProps }: Props) => (
  <View accessibilityRole="image" accessibilityLabel={useUnlockHint(isLevelLocked)}>
    <Icon name="lock" {...iconProps} />
  </View>
);
