import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { dateArrayToDate, getFullTranslatedDate, type DateArray } from '@talkvane/utils';
import { InterText } from '../../pieces/InterText';

export type LicenseRecord = { name: string; startDate?: DateArray; endDate?: DateArray };
export type LicenseLabels = Record<'since' | 'from' | 'to', string>;

type LicenseHistoryListItemProps = LicenseRecord & {
  labels: LicenseLabels;
  isActive?: boolean;
  language?: string;
  accentColor?: string;
};

const LicenseHistoryListItem = ({
  name,
  startDate,
  endDate,
  labels,
  isActive,
  language,
  accentColor,
}: LicenseHistoryListItemProps) => {
  const { color } = useStyledTheme();
  const accent = accentColor ?? color.primary;
  const formatDate = (array?: DateArray) => {
    const date = dateArrayToDate(array);
    return date ? getFullTranslatedDate(date, language) : '';
  };
  const period = isActive
    ? [labels.since, formatDate(startDate)]
    : [labels.from, formatDate(startDate), labels.to, formatDate(endDate)];
  return (
    <View style={styles.item}>
      <View
        style={[
          styles.dot,
          { borderColor: accent, backgroundColor: isActive ? color.blueMediumJr : accent },
        ]}
      />
      <View
        style={[
          styles.box,
          isActive
            ? { borderColor: accent, backgroundColor: color.blueMediumJr }
            : { borderColor: color.border, backgroundColor: color.backgroundGraySecondary },
        ]}
      >
        <InterText fontSize={16} color={color.black} style={styles.name}>
          {name}
        </InterText>
        <InterText fontSize={12} numberOfLines={2} color={isActive ? color.dark1 : color.dark3}>
          {period.join(' ')}
        </InterText>
      </View>
    </View>
  );
};

export default memo(LicenseHistoryListItem);

const styles = StyleSheet.create({
  item: { marginBottom: 12 },
  dot: { position: 'absolute', width: 12, height: 12, borderRadius: 6, borderWidth: 1 },
  box: { marginLeft: 20, marginRight: 12, padding: 12, borderWidth: 1, borderRadius: 4 },
  name: { marginBottom: 4 },
});
