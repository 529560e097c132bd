import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VTText } from '../../base/VTText';
import { LevelBadgeSvg } from '../../icons/LevelBadgeSvg';

type LevelBadgeProps = {
  level: number | string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A medal with the number of a level. */
export const LevelBadge = ({ level, size = 125, containerStyle }: LevelBadgeProps) => (
  <View style={[styles.container, containerStyle]}>
    <LevelBadgeSvg size={size} />
    <VTText color="white" fontType="bold" fontSize={(size * 43) / 100} style={styles.level}>
      {level}
    </VTText>
  </View>
);

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  level: { position: 'absolute', marginTop: 5, zIndex: 1000 },
});
