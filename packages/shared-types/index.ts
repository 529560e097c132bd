export * from './constants';
export * from './courses';
export * from './events';
export * from './people';
export * from './portals';
export type { StudentProfile } from './student-profile';
export { stringEnum, type ValueOf } from './string-enum';
