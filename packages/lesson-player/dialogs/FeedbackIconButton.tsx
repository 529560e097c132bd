import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Icon } from '../pieces';
import { useColors } from '../provider';

/** An icon button that closes the dialog. */
export const FeedbackIconButton = ({
  name,
  size,
  onPress,
  style,
}: {
  name: string;
  size: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('mobile.feedback.close')}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon name={name} type="solid" size={size} color={colors.gray} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { padding: 8 } });
