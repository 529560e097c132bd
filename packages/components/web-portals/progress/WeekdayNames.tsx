import { StyleSheet, View } from 'react-native';
import XDate from 'xdate';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';

const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0];

/** The weekday names above a calendar. Screen readers would announce the library's own header as a slider. */
export const WeekdayNames = () => {
  const { color } = useStyledTheme();
  const names = XDate.locales[XDate.defaultLocale].dayNamesShort ?? [];
  return (
    <View aria-hidden style={styles.weekdays}>
      {MONDAY_FIRST.map((day) => (
        <InterText
          key={day}
          fontSize={13}
          color={color.dark3}
          textAlign="center"
          numberOfLines={1}
          style={styles.weekday}
        >
          {names[day]}
        </InterText>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 9, marginBottom: 7 },
  weekday: { width: 36 },
});
