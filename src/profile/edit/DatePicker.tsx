import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import type { DatePickerProps } from './date-picker-props';
import { fromPicker, PICKER_ZONE, toPicker } from './phone-picker';

/** On the iPhone's wheels. They are told nothing while they turn: a date would stop all of them. */
export const DatePicker = ({ date, latest, onChange }: DatePickerProps) => {
  const [start] = useState({ date: toPicker(date), latest: toPicker(latest) });
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      timeZoneName={PICKER_ZONE}
      value={start.date}
      maximumDate={start.latest}
      onValueChange={(_, picked) => onChange(fromPicker(picked))}
    />
  );
};
