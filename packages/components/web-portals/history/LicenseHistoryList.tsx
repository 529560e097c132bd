import { useCallback } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import LicenseHistoryListItem, {
  type LicenseLabels,
  type LicenseRecord,
} from './LicenseHistoryListItem';

type LicenseHistoryListProps = {
  /** Each name must be unique, because it serves as a React key. */
  data: readonly LicenseRecord[];
  activeLicenseName?: string;
  labels: LicenseLabels;
  contentStyle?: StyleProp<ViewStyle>;
  accentColor?: string;
  language?: string;
};

/** A timeline of all licenses of a user. */
export const LicenseHistoryList = ({
  data,
  activeLicenseName,
  labels,
  contentStyle,
  accentColor,
  language,
}: LicenseHistoryListProps) => {
  const { color } = useStyledTheme();
  const renderLicense = useCallback(
    ({ item }: ListRenderItemInfo<LicenseRecord>) => (
      <LicenseHistoryListItem
        {...item}
        isActive={item.name === activeLicenseName}
        language={language}
        labels={labels}
        accentColor={accentColor}
      />
    ),
    [activeLicenseName, language, labels, accentColor],
  );
  return (
    <View style={styles.list}>
      <View style={[styles.row, contentStyle]}>
        <View style={[styles.line, { backgroundColor: accentColor ?? color.primary }]} />
        <FlatList data={data} keyExtractor={({ name }) => name} renderItem={renderLicense} />
      </View>
    </View>
  );
};

export default LicenseHistoryList;

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  line: { position: 'absolute', left: 5, width: 2, height: '100%' },
});
