import { StyleSheet, View } from 'react-native';
import XDate from 'xdate';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';

const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0];

/** The head of a calendar; the grid's own calls itself a slider. */
export const WeekdayNames = () => {
  const { color } = useStyledTheme();
  const names = XDate.locales[XDate.defaultLocale].dayNamesShort ?? [];
  return (
    <View aria-hidden style={styles.weekdays}>
      {MONDAY_FIRST.map((day) => (
        <VTText
          key={day}
          fontFamily={secondaryFontFamily}
          fontSize={13}
          color={color.dark3}
          textAlign="center"
          numberOfLines={1}
          style={styles.weekday}
        >
          {names[day]}
        </VTText>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  weekdays: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 9, marginBottom: 7 },
  weekday: { width: 36 },
});
