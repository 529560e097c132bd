import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type ViewProps } from 'react-native';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { TestId } from '../base/test-ids';
import { Icon } from '../icons/Icon';

export const DEFAULT_CIRCLE_ICON_SIZE = 80;

export type CircleIconProps = Pick<ViewProps, 'style' | 'pointerEvents'> & {
  name: string;
  /** The circle's diameter. */
  size?: number;
  iconSize?: number;
  solid?: boolean;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
};

export const CircleIcon = memo(function CircleIcon({
  name,
  size = DEFAULT_CIRCLE_ICON_SIZE,
  iconSize,
  solid,
  color,
  backgroundColor,
  borderColor,
  style,
  pointerEvents,
}: CircleIconProps) {
  const theme = useStyledTheme();
  return (
    <View
      testID={TestId.CIRCLE_ICON}
      style={[
        styles.circle,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: backgroundColor ?? rgba(theme.color.primary, 0.15),
          pointerEvents,
        },
        !!borderColor && { borderWidth: 1, borderColor },
        style,
      ]}
    >
      <Icon
        name={name}
        size={iconSize || size / 2}
        type={solid ? 'solid' : 'regular'}
        color={color ?? theme.color.primary}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
