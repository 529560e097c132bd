export type DatePickerProps = {
  date: Date;
  latest: Date;
  /** The date as the student reads it. */
  title: string;
  label: string;
  /** Nothing while what stands there is no day that can be taken. */
  onChange: (date: Date | undefined) => void;
};
