import { useStudentInfo } from '../provider';
import { useActivityContext, useCompleteOnShow } from '../state';
import { SectionCompleteDetailed } from './SectionCompleteDetailed';
import { SectionCompleteGeneric } from './SectionCompleteGeneric';

/** The slide at the end of every lesson. To reach it is all there is to do. */
export const SectionComplete = () => {
  const { lessonInfo } = useActivityContext();
  const student = useStudentInfo();
  useCompleteOnShow();

  return lessonInfo && student ? <SectionCompleteDetailed /> : <SectionCompleteGeneric />;
};
