export { type ColorName, type ColorsType } from './colors';
export { Languages, type LessonPlayerConfig, type StudentInfo } from './config';
export {
  useColors,
  useFont,
  useLessonContext,
  useSoundPreferences,
  useStudentInfo,
} from './contexts';
export { type FontFamilyName, type FontsType, type FontStyleName } from './fonts';
export { usePlayerHosts } from './hosts';
export { LessonPlayerProvider } from './LessonPlayerProvider';
