export type PickerValue = string | number;
export type PickerItem = { title: string; value: PickerValue };

export type ChooserProps = {
  items: PickerItem[];
  /** The chosen item; empty when none is. */
  value?: PickerValue;
  onChange: (value: PickerValue) => void;
  title?: string;
  onClose: () => void;
  visible: boolean;
  mode?: 'dialog' | 'dropdown';
};

export type WheelProps = Pick<ChooserProps, 'items' | 'value' | 'onChange'> & {
  label?: string;
  /** The keyboard's way to OK. */
  onDone?: () => void;
};
