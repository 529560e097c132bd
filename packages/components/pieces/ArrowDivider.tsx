import { memo } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { TestId } from '../base/test-ids';

export const DEFAULT_DIVIDER_COLOR = '#DDEEFE';

type ArrowDividerProps = {
  color?: ColorValue;
  /** The color inside the notch, which must match the background behind the divider. */
  triangleBackground?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** A horizontal line with a notch that points down. */
export const ArrowDivider = memo(function ArrowDivider({
  color = DEFAULT_DIVIDER_COLOR,
  triangleBackground,
  style,
}: ArrowDividerProps) {
  const theme = useStyledTheme();
  const line = [styles.line, { backgroundColor: color }];
  return (
    <View style={[styles.row, style]}>
      <View testID={TestId.ARROW_DIVIDER_LINE} style={line} />
      <View
        style={[
          styles.notch,
          { borderColor: color, backgroundColor: triangleBackground ?? theme.color.white },
        ]}
      />
      <View style={line} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { flex: 1, height: 1 },
  notch: {
    width: 20,
    height: 20,
    top: -9,
    zIndex: 2,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    transform: [{ rotate: '45deg' }],
  },
});
