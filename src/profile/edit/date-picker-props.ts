export type DatePickerProps = {
  date: Date;
  latest: Date;
  /** The date as the student reads it. */
  title: string;
  label: string;
  /** Gets nothing while what stands in the field is no day that can be taken. */
  onChange: (date: Date | undefined) => void;
};
