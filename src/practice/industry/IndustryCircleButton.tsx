import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconButton } from 'react-native-paper';
import { FontAwesomeProSolid, useColors, type GlyphName } from '../../ui';

type Props = {
  icon: GlyphName;
  label?: string;
  /** Without `onPress`, only the icon is rendered, because a parent component handles the press. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const IndustryCircleButton = ({ icon, label, onPress, style }: Props) => {
  const { primary, primaryMedium } = useColors();
  const glyph = <FontAwesomeProSolid aria-hidden name={icon} size={18} color={primary} />;
  const background = { backgroundColor: primaryMedium };
  return onPress ? (
    <IconButton
      accessibilityLabel={label}
      icon={() => glyph}
      onPress={onPress}
      style={[background, style]}
    />
  ) : (
    <View style={[styles.disc, background, style]}>{glyph}</View>
  );
};

const styles = StyleSheet.create({
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
});
