import { Icon } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity, type ColorValue } from 'react-native';

export const BackButton = ({ onPress, color }: { onPress: () => void; color: ColorValue }) => {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('vtapp.shell.back')}
      hitSlop={12}
      onPress={onPress}
    >
      <Icon name="arrow-left" type="light" size={20} color={color} />
    </TouchableOpacity>
  );
};
