import { memo, useMemo } from 'react';
import { COURSE_TYPE_ALL_TYPES, type CourseType } from '@talkvane/shared-types';
import {
  DropdownInputType,
  SelectDropdownInput,
  type DropdownItem,
} from '../forms/SelectDropdownInput';

export type CourseItem = DropdownItem & Record<'key' | 'value', CourseType | 'ALL_TYPES'>;

type CourseSelectorProps = {
  /** `null` stands for all course types. */
  value: CourseType | null;
  onChange: (value: CourseType | null) => void;
  data: readonly CourseItem[];
};

export const CourseSelector = memo(function CourseSelector({
  value,
  onChange,
  data,
}: CourseSelectorProps) {
  const selected = useMemo(
    () => data.find((item) => item.value === (value ?? COURSE_TYPE_ALL_TYPES)),
    [data, value],
  );
  return (
    <SelectDropdownInput
      data={data}
      defaultValue={selected}
      onSelect={({ key }) => onChange(key === COURSE_TYPE_ALL_TYPES ? null : key)}
      width={170}
      type={DropdownInputType.MINIMAL}
    />
  );
});
