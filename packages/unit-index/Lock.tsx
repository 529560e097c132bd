import { Icon, type IconProps } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

/** What opens a lesson, or a level with all that is in it. */
export const useKey = (isLevelLocked: boolean) => {
  const { t } = useTranslation();
  return t(
    isLevelLocked ? 'vtapp.lessons.levelLocked' : 'studybundle.lessons.lockedInProgressTileMessage',
  );
};

type Props = Omit<IconProps, 'name'> & { isLevelLocked: boolean };

/** A lock that says why, for who can't see what a press would show. */
export const Lock = ({ isLevelLocked, ...look }: Props) => (
  <View accessibilityRole="image" accessibilityLabel={useKey(isLevelLocked)}>
    <Icon name="lock" {...look} />
  </View>
);
