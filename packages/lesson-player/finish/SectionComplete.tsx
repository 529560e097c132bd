import { useStudentInfo } from '../provider';
import { useActivityContext, useCompleteOnShow } from '../state';
import { SectionCompleteDetailed } from './SectionCompleteDetailed';
import { SectionCompleteGeneric } from './SectionCompleteGeneric';

/** The finish slide of every lesson. Completed as soon as it is shown. */
export const SectionComplete = () => {
  const { lessonInfo } = useActivityContext();
  const student = useStudentInfo();
  useCompleteOnShow();

  return lessonInfo && student ? <SectionCompleteDetailed /> : <SectionCompleteGeneric />;
};
