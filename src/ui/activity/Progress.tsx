import { BodyText } from '@talkvane/components';
import { usePaperTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MD2Colors } from 'react-native-paper';

/** A progress bar that is filled to a fraction between 0 and 1. */
const Bar = ({ progress = 0 }: { progress?: number }) => {
  const { t } = useTranslation();
  const { colors } = usePaperTheme();
  const percent = Math.min(progress * 100, 100) || 0;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('nav.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={styles.track}
    >
      <View style={[styles.bar, { backgroundColor: colors.primary, width: `${percent}%` }]} />
    </View>
  );
};

type ProgressProps = {
  current?: number;
  total?: number;
  /** Whether `current` counts from 0. If so, the text adds 1, but the bar doesn't. */
  offsetByOne?: boolean;
  /** The progress that the bar shows, out of `total`. By default, this is `current`. */
  progressBarCurrent?: number;
  style?: StyleProp<ViewStyle>;
};

export const Progress = ({
  current = 0,
  total = 0,
  offsetByOne = false,
  progressBarCurrent = current,
  style,
}: ProgressProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.space}>
      <Bar progress={total ? progressBarCurrent / total : 0} />
    </View>
    <BodyText size="small" style={styles.counter}>
      {`${current + (offsetByOne ? 1 : 0)} / ${total}`}
    </BodyText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  space: { flex: 1, marginRight: 10 },
  track: { borderRadius: 8, backgroundColor: MD2Colors.grey200, overflow: 'hidden' },
  bar: { height: 15, borderRadius: 8 },
  counter: { fontVariant: ['tabular-nums'] },
});
