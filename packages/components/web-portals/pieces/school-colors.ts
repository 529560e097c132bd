import { SchoolId } from '@talkvane/shared-types';

export { vtChartColors } from '@talkvane/themes';

/** The color of each subject of the online courses. White text is readable on all of them. */
export const quorvikSchoolColors: Record<SchoolId, string> = {
  [SchoolId.BUSINESS]: '#005DC8',
  [SchoolId.DESIGN]: '#B0308F',
  [SchoolId.EDUCATION]: '#7A5AD6',
  [SchoolId.FINANCE]: '#0B7F52',
  [SchoolId.HEALTH]: '#C01F56',
  [SchoolId.HOSPITALITY]: '#C74E00',
  [SchoolId.LEADERSHIP]: '#00005C',
  [SchoolId.MARKETING]: '#B3152F',
  [SchoolId.TECHNOLOGY]: '#00706B',
};
