import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';

const Entry = ({ mark, label }: { mark: ViewStyle; label: string }) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.mark, mark]} />
      <InterText color={color.black} style={styles.label}>
        {label}
      </InterText>
    </View>
  );
};

export type CalendarLegendProps = { activityRegisteredLabel: string; todayLabel: string };

export const CalendarLegend = memo(function CalendarLegend({
  activityRegisteredLabel,
  todayLabel,
}: CalendarLegendProps) {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.row, styles.legend]}>
      <Entry mark={{ backgroundColor: color.olive }} label={activityRegisteredLabel} />
      <Entry mark={{ borderWidth: 1, borderColor: color.error }} label={todayLabel} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  legend: { justifyContent: 'space-between', padding: 12 },
  mark: { width: 18, height: 18, borderRadius: 9 },
  label: { marginLeft: 6 },
});
