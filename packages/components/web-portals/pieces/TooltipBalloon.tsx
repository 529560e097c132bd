import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

type TooltipBalloonProps = {
  progressPercent?: number;
  isAbsolute?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A percentage in a box with a pointer below it. */
export const TooltipBalloon = memo(function TooltipBalloon({
  progressPercent = 0,
  isAbsolute = true,
  style,
}: TooltipBalloonProps) {
  const { color } = useStyledTheme();
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: color.primary },
        style,
        { position: isAbsolute ? 'absolute' : 'relative' },
      ]}
    >
      <InterText color={color.white} fontType="semiBold" textAlign="center">
        {`${progressPercent} %`}
      </InterText>
      <View style={styles.pointer}>
        <Icon name="sort-down" type="solid" size={20} color={color.primary} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { minWidth: 52, paddingVertical: 3, paddingHorizontal: 6, borderRadius: 5 },
  pointer: { position: 'absolute', left: 0, right: 0, bottom: -8, alignItems: 'center' },
});
