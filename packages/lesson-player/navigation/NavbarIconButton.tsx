import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { hoverEffects } from '@talkvane/themes';
import { Icon, ThemedText2 } from '../pieces';
import { useColors } from '../provider';

export type NavbarIconButtonProps = {
  icon?: string;
  title?: string;
  size?: number;
  iconSize?: number;
  onPress?: () => void;
  active?: boolean;
  disabled?: boolean;
  titlePlacement?: 'top' | 'right' | 'bottom' | 'left';
  /** The style of a button without a title. */
  iconButtonStyle?: StyleProp<ViewStyle>;
  /** The name for screen readers, if there is no title. */
  accessibilityLabel?: string;
};

const directions = {
  top: 'column-reverse',
  right: 'row',
  bottom: 'column',
  left: 'row-reverse',
} as const;

/** An icon button in the lesson player's top bar, header or index. */
export const NavbarIconButton = ({
  icon,
  title,
  size = 24,
  iconSize = size - 2,
  onPress,
  active = false,
  disabled = false,
  titlePlacement = 'bottom',
  iconButtonStyle,
  accessibilityLabel,
}: NavbarIconButtonProps) => {
  const colors = useColors();
  if (!icon) return null;
  const colorType = (idle: 'grayDark' | 'onBackground') =>
    disabled ? 'darkGray' : active ? 'primary' : idle;
  const isBeside = titlePlacement === 'right' || titlePlacement === 'left';

  return (
    <TouchableRipple
      {...hoverEffects.row}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? title}
      accessibilityState={{ disabled, selected: active }}
      borderless
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        styles.button,
        title ? styles.titled : { width: 1.5 * size, height: 1.5 * size, borderRadius: size },
        !title && [styles.plain, iconButtonStyle],
      ]}
    >
      <View
        style={[
          styles.content,
          { flexDirection: directions[titlePlacement], gap: isBeside ? 8 : 2 },
        ]}
      >
        <Icon
          name={icon}
          type={active ? 'solid' : 'light'}
          size={iconSize}
          color={colors[colorType('grayDark')]}
        />
        {!!title && (
          <ThemedText2 type={colorType('onBackground')} fontSize={12}>
            {title}
          </ThemedText2>
        )}
      </View>
    </TouchableRipple>
  );
};

const styles = StyleSheet.create({
  /** Overrides `TouchableRipple`'s hover color, which gets stuck when the icon changes under the mouse. */
  button: { backgroundColor: 'transparent' },
  titled: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  plain: { alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', justifyContent: 'center' },
});
