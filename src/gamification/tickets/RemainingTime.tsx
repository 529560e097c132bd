import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedText } from '../../ui';
import { useWeeklyChallenge } from './useWeeklyChallenge';

/** How long this week's challenge goes on, as it was when the school said so. */
export const RemainingTime = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { remainingTime } = useWeeklyChallenge();
  return (
    <View style={[styles.row, style]}>
      <ThemedText type="onBackgroundAltSecondary" style={styles.label}>
        {t('game.league.active.remainingTime')}:
      </ThemedText>
      <ThemedText type="secondary" style={styles.time}>
        {remainingTime}
      </ThemedText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  label: { fontSize: 14, lineHeight: 21 },
  time: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
});
