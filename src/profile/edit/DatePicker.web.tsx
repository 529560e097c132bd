import { fieldText, radii, space } from '@talkvane/themes';
import { dateToStandardString, standardStringToDate } from '@talkvane/utils';
import type { DatePickerProps } from './date-picker-props';

export const DatePicker = ({ date, latest, label, onChange }: DatePickerProps) => (
  <input
    type="date"
    aria-label={label}
    // Uncontrolled, because a half-typed date has an empty value, with which React would clear the field.
    defaultValue={dateToStandardString(date)}
    min="1900-01-01"
    max={dateToStandardString(latest)}
    required
    onChange={({ target }) =>
      onChange(target.validity.valid ? standardStringToDate(target.value) : undefined)
    }
    style={{
      font: `${fieldText.fontSize}px ${fieldText.fontFamily}`,
      minHeight: 44,
      boxSizing: 'border-box',
      width: '100%',
      padding: space.s,
      border: '1px solid #666666',
      borderRadius: radii.field,
    }}
  />
);
