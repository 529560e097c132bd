import { preferredLanguageAtom } from '@talkvane/atoms';
import { openPage } from '@talkvane/components';
import { useEnvironmentContext, usePersonProfile } from '@talkvane/hooks';
import { hostsConfig } from '@talkvane/services';
import type { StudyPlanType } from '@talkvane/shared-types';
import { toTitleCase } from '@talkvane/utils';
import { useAtomValue } from 'jotai';
import { useStudyPlanContext } from './StudyPlanProvider';

/** The plans in print, for the student's level and in their language. */
export const useStudyPlanGuides = () => {
  const { environment } = useEnvironmentContext();
  const language = useAtomValue(preferredLanguageAtom);
  const { personProfile } = usePersonProfile({ personId: useStudyPlanContext().personId });

  const downloadGuide = (plan?: StudyPlanType) => {
    if (!plan || !personProfile) return;
    const { levelNum, preferredLang } = personProfile;
    const written = (preferredLang || language).toUpperCase();
    const name = [levelNum, written, toTitleCase(plan)].join('_');
    openPage(`${hostsConfig[environment].vtContentUrl}/study-plans/VT_${name}_Study_Plan.pdf`);
  };
  return { downloadGuide, canDownloadGuide: !!personProfile };
};
