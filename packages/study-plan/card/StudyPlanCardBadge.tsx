import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, G, Path, Svg, Text } from 'react-native-svg';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { sealRim } from './seal';

type Props = { selected?: boolean; style?: StyleProp<ViewStyle> };

const rim = sealRim();

/** The school's seal, stamped over the corner of the card. */
export const StudyPlanCardBadge = ({ selected, style }: Props) => {
  const { color } = useStyledTheme();
  const tint = selected ? color.backgroundVtBlue20 : color.light1;
  return (
    <View aria-hidden style={[styles.badge, style]}>
      <Svg width={97} height={104} viewBox="0 0 98 105" fill="none">
        <Path d={rim} stroke={tint} strokeWidth={3} />
        <Circle cx={62} cy={40} r={41} stroke={tint} strokeWidth={2} />
        <Path
          d="M62 12c9 0 15 5 15 12s-6 12-15 12c-2 0-4 0-6-1l-7 3 2-6c-3-2-4-5-4-8 0-7 6-12 15-12z"
          fill={tint}
        />
        <G rotation={-12} originX={62} originY={54}>
          <Text
            x={62}
            y={58}
            textAnchor="middle"
            fontSize={15}
            fontFamily={secondaryFontFamily.bold.fontFamily}
            fontWeight="700"
            fill={tint}
          >
            Talkvane
          </Text>
        </G>
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { width: 97, height: 104, borderRadius: 8, overflow: 'hidden' },
});
