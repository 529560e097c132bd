import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { preferredLanguageAtom } from '@talkvane/atoms';
import { useStyledTheme } from '@talkvane/themes';
import { getFullTranslatedDateWithWeekday, type DateArray } from '@talkvane/utils';
import { Loading } from '../../base/Loading';
import { InterText } from '../../pieces/InterText';
import type { VTTextProps } from '../../base/VTText';
import { Icon } from '../../icons/Icon';
import { ActivityHistory, type ActivityRecord } from '../history/ActivityHistory';

const Label = (props: VTTextProps) => {
  const { color } = useStyledTheme();
  return <InterText fontType="medium" fontSize={16} color={color.black} {...props} />;
};

export type DayActivityProps = {
  date?: DateArray;
  data?: readonly ActivityRecord[];
  isLoading?: boolean;
  clearDateSelecetd: () => void;
};

/** A student's activities on one day, with a button back to the calendar. */
export const DayActivity = ({ date, data, isLoading, clearDateSelecetd }: DayActivityProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const language = useAtomValue(preferredLanguageAtom);
  return (
    <View style={styles.column}>
      <View style={styles.header}>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          onPress={clearDateSelecetd}
          style={styles.back}
        >
          <Icon name="chevron-left" size={12} color={color.black} style={styles.chevron} />
          <Label>{t('hr2.common.back')}</Label>
        </TouchableOpacity>
        <Label textAlign="right" style={styles.date}>
          {getFullTranslatedDateWithWeekday(date, language)}
        </Label>
      </View>
      {isLoading ? <Loading style={styles.loading} /> : <ActivityHistory data={data} />}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, minHeight: 390 },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  chevron: { marginHorizontal: 4 },
  date: { flexShrink: 1, marginLeft: 16, textTransform: 'uppercase' },
  loading: { flex: 1 },
});
