import { Icon } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity, type ColorValue } from 'react-native';

const reach = { top: 12, right: 12, bottom: 12, left: 12 };

export const BackButton = ({ onPress, color }: { onPress: () => void; color: ColorValue }) => {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('vtapp.shell.back')}
      hitSlop={reach}
      onPress={onPress}
    >
      <Icon name="arrow-left" type="light" size={20} color={color} />
    </TouchableOpacity>
  );
};
