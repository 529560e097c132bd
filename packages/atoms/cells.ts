import { atom, type Atom } from 'jotai';
import { atomWithStorage, createJSONStorage } from 'jotai/utils';
import { storage } from '@talkvane/platform';
import { Language, type StudentProfile } from '@talkvane/shared-types';
import type { CourseClassFeedback, SupportedLanguage } from '@talkvane/services';

const readOnlyAtom = <Value>(source: Atom<Value>) => atom((get) => get(source));

/** A cell that the device keeps under a key. Until it has been read, it holds the initial value. */
export const atomWithAsyncStorage = <Value>(key: string, initialValue: Value) =>
  atomWithStorage(
    key,
    initialValue,
    createJSONStorage<Value>(() => storage),
  );

export const studentProfileAtom = atom<StudentProfile | undefined>(undefined);
/** The language of the user interface. */
export const preferredLanguageAtom = atom<string>(Language.EN);
/** The identifier of the audio player that started last; the others fall silent. */
export const soundAtom = atom<string | undefined>(undefined);

/** The time zone in which the platform tour shows its slots. */
export const timeZoneAtom = readOnlyAtom(atom('America/New_York'));

// What follows serves the portals for teachers and for companies.

type Identified = { id: number | string; [field: string]: unknown };

export const teacherProfileAtom = atom<Identified | undefined>(undefined);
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
export const currentLiveClassLessonAtom = atom<Identified | undefined>(undefined);

export const hrPortalConfigAtom = atom<Record<string, unknown>>({});
export const schoolAtom = atom<Identified | undefined>(undefined);
export const userOrganizationsAtom = atom<Identified[]>([]);
export const studyPlanEnabledAtom = atom(false);
export const briLanguageSelected = atom<SupportedLanguage | undefined>(undefined);
export const briLanguagesAvailables = atom<SupportedLanguage[]>([]);
