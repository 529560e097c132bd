import { atom, type Atom } from 'jotai';
import { atomWithStorage, createJSONStorage } from 'jotai/utils';
import { storage } from '@talkvane/platform';
import { Language, type StudentProfile } from '@talkvane/shared-types';
import type { CourseClassFeedback, SupportedLanguage } from '@talkvane/services';

const readOnlyAtom = <Value>(source: Atom<Value>) => atom((get) => get(source));

/** An atom that is persisted under `key`. Holds `initialValue` until the stored value has been read. */
export const atomWithAsyncStorage = <Value>(key: string, initialValue: Value) =>
  atomWithStorage(
    key,
    initialValue,
    createJSONStorage<Value>(() => storage),
  );

export const studentProfileAtom = atom<StudentProfile | undefined>(undefined);
/** The language of the user interface. */
export const preferredLanguageAtom = atom<string>(Language.EN);
/** The id of the audio player that started last. All other players pause. */
export const soundAtom = atom<string | undefined>(undefined);

/** The time zone of the appointments for the platform tour, an introduction to the app. */
export const timeZoneAtom = readOnlyAtom(atom('America/New_York'));

// Only the school's web portals for teachers and companies use the atoms below.

type RecordWithId = { id: number | string; [field: string]: unknown };

export const teacherProfileAtom = atom<RecordWithId | undefined>(undefined);
export const teacherIdAtom = atom((get) => get(teacherProfileAtom)?.id);

export const selectedLiveClassFeedbackAtom = atom<CourseClassFeedback | undefined>(undefined);
export const selectedLiveClassFeedbackStudentIdAtom = atom(
  (get) => get(selectedLiveClassFeedbackAtom)?.studentId,
);
export const selectedLiveClassFeedbackClassroomIdAtom = atom(
  (get) => get(selectedLiveClassFeedbackAtom)?.classroomId,
);
export const selectedLiveClassFeedbackLessonIdAtom = atom(
  (get) => get(selectedLiveClassFeedbackAtom)?.lessonId,
);
export const currentLiveClassLessonAtom = atom<RecordWithId | undefined>(undefined);

export const hrPortalConfigAtom = atom<Record<string, unknown>>({});
export const schoolAtom = atom<RecordWithId | undefined>(undefined);
export const userOrganizationsAtom = atom<RecordWithId[]>([]);
export const studyPlanEnabledAtom = atom(false);
export const briLanguageSelected = atom<SupportedLanguage | undefined>(undefined);
export const briLanguagesAvailables = atom<SupportedLanguage[]>([]);
