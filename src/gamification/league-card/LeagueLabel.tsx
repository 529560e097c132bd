import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, ThemedText } from '../../ui';

export const LeagueLabel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <ThemedText type="primary" style={styles.text}>
      LEAGUE
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    height: 17,
    marginLeft: 8,
    paddingHorizontal: 4,
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: Colors.background,
  },
  text: { fontSize: 12, lineHeight: 17, fontWeight: '600' },
});
