import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import CalendarGrid from 'react-native-calendars/src/calendar';
import type { DateData, MarkedDates } from 'react-native-calendars/src/types';
import XDate from 'xdate';
import { Language } from '@talkvane/shared-types';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import {
  dateArrayToDate,
  dateToStandardString,
  endOfMonth,
  getTranslatedMonth,
  type DateArray,
} from '@talkvane/utils';
import { ArrowButton } from '../../base/ArrowButton';
import { Loading } from '../../base/Loading';
import { InterText } from '../../pieces/InterText';
import { calendarLocales } from './calendar-locales';
import { WeekdayNames } from './WeekdayNames';

XDate.locales = calendarLocales;

export type CalendarProps = {
  /** Any day of the month to show. */
  currentMonth: Date;
  /** The days with activity. */
  selectedDates: readonly DateArray[];
  today?: Date;
  language?: Language;
  isLoading?: boolean;
  onPrevMonth?: () => void;
  onNextMonth?: () => void;
  onDayPress?: (day: DateData) => void;
  selectedColor?: string;
  headerRight?: ReactNode;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A calendar month with marked days. The parent component decides which month it shows. */
export const Calendar = memo(function Calendar({
  currentMonth,
  selectedDates,
  today,
  language = Language.EN,
  isLoading,
  onPrevMonth,
  onNextMonth,
  onDayPress,
  selectedColor,
  headerRight,
  children,
  containerStyle,
}: CalendarProps) {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  // Set globally, because the calendar library only supports one language at a time.
  XDate.defaultLocale = language;

  const selectedDays = selectedDates
    .map(dateArrayToDate)
    .filter((date) => date !== null)
    .map(dateToStandardString);
  const marks: MarkedDates = {
    ...(today && {
      [dateToStandardString(today)]: {
        customStyles: { container: { borderWidth: 1, borderColor: color.error } },
        accessibilityLabel: ' ',
      },
    }),
    ...Object.fromEntries(
      selectedDays.map((day) => [
        day,
        {
          selected: true,
          customStyles: {
            container: { backgroundColor: selectedColor },
            text: { color: color.white },
          },
          accessibilityLabel: t('vtapp.kit.activityRegistered'),
        },
      ]),
    ),
  };

  return (
    <View style={containerStyle}>
      <View style={styles.header}>
        <View style={styles.month}>
          <View style={styles.arrow}>
            <ArrowButton size={15} color={color.black} onPress={onPrevMonth} />
          </View>
          <View style={styles.arrow}>
            <ArrowButton direction="right" size={15} color={color.black} onPress={onNextMonth} />
          </View>
          <InterText fontSize={16} color={color.black}>
            {`${getTranslatedMonth(currentMonth, language, true)} ${currentMonth.getFullYear()}`}
          </InterText>
        </View>
        {headerRight}
      </View>
      <View style={[styles.body, { borderColor: color.border }]}>
        {isLoading ? (
          <Loading style={styles.loading} />
        ) : (
          <CalendarGrid
            // Remounts when the language changes, because the library reads the weekday names only once.
            key={language}
            initialDate={dateToStandardString(currentMonth)}
            minDate="2000-01-01"
            maxDate={dateToStandardString(endOfMonth(currentMonth))}
            firstDay={1}
            customHeader={WeekdayNames}
            disableMonthChange
            disableAllTouchEventsForDisabledDays
            markingType="custom"
            markedDates={marks}
            onDayPress={(day) => {
              if (selectedDays.includes(day.dateString)) onDayPress?.(day);
            }}
            theme={{
              calendarBackground: color.background,
              dayTextColor: color.black,
              todayTextColor: color.black,
              textDisabledColor: color.backgroundDarkGray,
              textSectionTitleColor: color.dark3,
              textDayFontFamily: secondaryFontFamily.regular.fontFamily,
              textDayHeaderFontFamily: secondaryFontFamily.regular.fontFamily,
            }}
          />
        )}
      </View>
      {children}
    </View>
  );
});

export default Calendar;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
  },
  month: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginHorizontal: 7 },
  body: { flex: 1, borderTopWidth: 1, borderBottomWidth: 1 },
  loading: { flex: 1 },
});
