import { preferredLanguageAtom } from '@talkvane/atoms';
import { openExternalPage } from '@talkvane/components';
import { useEnvironmentContext, usePersonProfile } from '@talkvane/hooks';
import { hostsConfig } from '@talkvane/services';
import type { StudyPlanType } from '@talkvane/shared-types';
import { toTitleCase } from '@talkvane/utils';
import { useAtomValue } from 'jotai';
import { useStudyPlanContext } from './StudyPlanProvider';

/** The study plans as PDFs, for the student's level and language. */
export const useStudyPlanGuides = () => {
  const { environment } = useEnvironmentContext();
  const language = useAtomValue(preferredLanguageAtom);
  const { personProfile } = usePersonProfile({ personId: useStudyPlanContext().personId });

  const downloadGuide = (plan?: StudyPlanType) => {
    if (!plan || !personProfile) return;
    const { levelNum, preferredLang } = personProfile;
    const languageCode = (preferredLang || language).toUpperCase();
    const name = [levelNum, languageCode, toTitleCase(plan)].join('_');
    openExternalPage(
      `${hostsConfig[environment].vtContentUrl}/study-plans/VT_${name}_Study_Plan.pdf`,
    );
  };
  return { downloadGuide, canDownloadGuide: !!personProfile };
};
