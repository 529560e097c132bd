import type { Ref } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { Icon } from '../icons/Icon';

type VTCheckboxProps = {
  isChecked?: boolean;
  size?: number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
  /** The name for screen readers, because the checkbox has no text of its own. */
  accessibilityLabel?: string;
  ref?: Ref<ViewInstance>;
};

export const VTCheckbox = ({
  isChecked = false,
  size = 16,
  onPress,
  containerStyle,
  style,
  checkedStyle,
  ...rest
}: VTCheckboxProps) => {
  const { color } = useStyledTheme();
  const boxColors = isChecked
    ? { borderColor: color.primary, backgroundColor: color.primary }
    : { borderColor: rgba(color.primaryLight, 0.25), backgroundColor: color.background };
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={containerStyle}
      {...rest}
    >
      <View
        style={[
          styles.box,
          { width: size, height: size, borderRadius: size / 8 },
          boxColors,
          isChecked ? checkedStyle : style,
        ]}
      >
        {isChecked && <Icon name="check" type="solid" size={size * 0.65} color={color.white} />}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
