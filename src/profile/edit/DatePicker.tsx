import DateTimePicker from '@react-native-community/datetimepicker';
import type { DatePickerProps } from './date-picker-props';

export const DatePicker = ({ date, latest, onChange }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    value={date}
    maximumDate={latest}
    onChange={(_, picked) => picked && onChange(picked)}
  />
);
