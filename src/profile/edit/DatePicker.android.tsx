import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { PillButton } from '../../ui';
import type { DatePickerProps } from './date-picker-props';
import { fromPicker, PICKER_ZONE, toPicker } from './phone-picker';

/** On Android, the date picker is a system dialog, so the form only has a button that opens it. */
export const DatePicker = ({ date, latest, title, onChange }: DatePickerProps) => (
  <PillButton
    kind="outlined"
    icon="calendar"
    title={title}
    onPress={() =>
      DateTimePickerAndroid.open({
        mode: 'date',
        timeZoneName: PICKER_ZONE,
        value: toPicker(date),
        // Without a minimum date, the picker jumps to 1970 from any earlier date.
        minimumDate: toPicker(new Date(1900, 0, 1)),
        maximumDate: toPicker(latest),
        onValueChange: (_, picked) => onChange(fromPicker(picked)),
      })
    }
  />
);
