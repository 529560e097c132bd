export type DatePickerProps = {
  date: Date;
  latest: Date;
  /** The date as text, in the student's language. */
  title: string;
  label: string;
  /** Called with `undefined` while the entered date is incomplete or out of range. */
  onChange: (date: Date | undefined) => void;
};
