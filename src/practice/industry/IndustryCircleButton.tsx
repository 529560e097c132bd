import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from 'react-native-paper';
import { FontAwesomeProSolid, useColors, type GlyphName } from '../../ui';

type Props = {
  icon: GlyphName;
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const IndustryCircleButton = ({ icon, label, onPress, style }: Props) => {
  const { primary, primaryMedium } = useColors();
  return (
    <IconButton
      accessibilityLabel={label}
      icon={() => <FontAwesomeProSolid name={icon} size={18} color={primary} />}
      onPress={onPress}
      style={[{ backgroundColor: primaryMedium }, style]}
    />
  );
};
