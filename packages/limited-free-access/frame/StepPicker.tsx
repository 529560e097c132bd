import { InputPicker, type InputPickerProps } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';

type Props = Pick<InputPickerProps, 'items' | 'loading' | 'editable' | 'error' | 'ref'> & {
  label: string;
  value: string;
  onChange: (value: string) => void;
};

/** A form field with a list of choices. */
export const StepPicker = ({ label, value, onChange, ...rest }: Props) => (
  <InputPicker
    label={label}
    title={label}
    mode="outlined"
    pickerMode="dialog"
    outlineColor={useStyledTheme().color.frame}
    defaultItemValue={value}
    onChange={(chosen) => onChange(`${chosen}`)}
    {...rest}
  />
);
