import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { BodyText, Colors } from '../../ui';

export const LeagueLabel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, { height: 17 * useWindowDimensions().fontScale }, style]}>
    <BodyText size="caption" color={Colors.primary} style={styles.text}>
      LEAGUE
    </BodyText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginLeft: 8,
    paddingHorizontal: 4,
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: Colors.background,
  },
  text: { fontWeight: '600' },
});
