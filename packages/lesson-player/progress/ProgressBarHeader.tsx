import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { extraSmallPaddingVerticalBox, maxWidthBox } from '../pieces';
import { useColors } from '../provider';

/** The bar above an activity, which contains the lesson's progress. */
export const ProgressBarHeader = ({
  style,
  containerStyle,
  children,
  ...props
}: ViewProps & { containerStyle?: StyleProp<ViewStyle> }) => {
  const colors = useColors();
  return (
    <View
      {...props}
      style={[
        styles.band,
        extraSmallPaddingVerticalBox,
        { borderBottomColor: colors.separatorOnBackground, backgroundColor: colors.background },
        containerStyle,
      ]}
    >
      <View style={[styles.row, maxWidthBox, style]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { paddingHorizontal: 8, borderBottomWidth: 1 },
  row: { flexDirection: 'row' },
});
