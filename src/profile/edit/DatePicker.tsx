import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import type { DatePickerProps } from './date-picker-props';

/** On the iPhone's wheels. They are told nothing while they turn: a date would stop all of them. */
export const DatePicker = ({ date, latest, onChange }: DatePickerProps) => {
  const [start] = useState({ date, latest });
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      value={start.date}
      maximumDate={start.latest}
      onValueChange={(_, picked) => onChange(picked)}
    />
  );
};
