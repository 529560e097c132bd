import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

export type Side = 'left' | 'right';

type BeakProps = {
  side: Side;
  fill: string;
  stroke: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

const CURVE = 'M8.54 0.5H1.2C0.5 0.5 0.2 1.2 0.7 1.7C4.6 5.6 7.6 10.2 8.54 16';

/** The tail of a speech bubble, which points to the speaker. */
export const Beak = ({ side, fill, stroke, width = 8.54, height = 16, style }: BeakProps) => (
  <View aria-hidden style={[side === 'right' && styles.mirrored, style]}>
    <Svg width={width} height={height} viewBox="0 0 8.54 16" fill="none">
      <Path d={`${CURVE}z`} fill={fill} />
      <Path d={CURVE} stroke={stroke} />
    </Svg>
  </View>
);

type Props = {
  side: Side;
  backgroundColor: string;
  borderColor: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export const ChatBox = ({ side, backgroundColor, borderColor, style, children }: Props) => {
  const beak = <Beak side={side} fill={backgroundColor} stroke={borderColor} style={styles.beak} />;
  return (
    <View style={styles.row}>
      {side === 'left' && beak}
      <View
        style={[
          styles.box,
          side === 'left' ? styles.left : styles.right,
          { backgroundColor, borderColor },
          style,
        ]}
      >
        {children}
      </View>
      {side === 'right' && beak}
    </View>
  );
};

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  row: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: '100%' },
  // The tail overlaps the bubble, so that it hides the bubble's border where they meet.
  beak: { zIndex: 1, marginHorizontal: -0.6 },
  box: {
    flexShrink: 1,
    borderWidth: 1,
    borderRadius: 14,
    paddingHorizontal: 14,
    paddingVertical: 10,
    gap: 8,
  },
  left: { borderTopLeftRadius: 0 },
  right: { borderTopRightRadius: 0 },
});
