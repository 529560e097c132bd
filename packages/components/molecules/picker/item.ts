export type PickerValue = string | number;
export type PickerItem = { title: string; value: PickerValue };

export type PickerDialogProps = {
  items: PickerItem[];
  /** The value of the selected item. Empty if nothing is selected. */
  value?: PickerValue;
  onChange: (value: PickerValue) => void;
  title?: string;
  onClose: () => void;
  visible: boolean;
  mode?: 'dialog' | 'dropdown';
};

export type WheelProps = Pick<PickerDialogProps, 'items' | 'value' | 'onChange'> & {
  label?: string;
  /** Called when Enter is pressed, which works like the OK button. */
  onDone?: () => void;
};
