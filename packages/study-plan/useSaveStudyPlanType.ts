import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useToastMessage } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { reportError } from '@talkvane/platform';
import { StudyPlanService } from '@talkvane/services';
import type { StudyPlanType } from '@talkvane/shared-types';

type Choice = { selectedStudyPlan: StudyPlanType; personId: number };

export const useSaveStudyPlanType = () => {
  const { t } = useTranslation();
  const { environment } = useEnvironmentContext();
  const { showToast } = useToastMessage();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: ({ selectedStudyPlan, personId }: Choice) =>
      StudyPlanService.setStudyPlan(environment, personId, selectedStudyPlan),
    onError: (error) => {
      reportError(error);
      showToast({ message: t('errors.unablePerformAction'), type: 'error' });
    },
  });
  return { saveStudyPlan: mutateAsync, isLoading: isPending };
};
