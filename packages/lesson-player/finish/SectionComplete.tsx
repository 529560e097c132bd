import { useEffect } from 'react';
import { useStudentInfo } from '../provider';
import { useActivityContext } from '../state';
import { SectionCompleteDetailed } from './SectionCompleteDetailed';
import { SectionCompleteGeneric } from './SectionCompleteGeneric';

/** The slide at the end of every lesson. To reach it is all there is to do. */
export const SectionComplete = () => {
  const { lessonInfo, isCurrentActivityComplete, completeCurrentActivity } = useActivityContext();
  const student = useStudentInfo();
  useEffect(() => {
    if (!isCurrentActivityComplete) completeCurrentActivity();
  }, [isCurrentActivityComplete, completeCurrentActivity]);

  return lessonInfo && student ? <SectionCompleteDetailed /> : <SectionCompleteGeneric />;
};
