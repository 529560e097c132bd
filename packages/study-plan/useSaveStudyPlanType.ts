import { useMutation } from '@tanstack/react-query';
import { showFailure } from '@talkvane/components';
import { useEnvironmentContext } from '@talkvane/hooks';
import { reportError } from '@talkvane/platform';
import { StudyPlanService } from '@talkvane/services';
import type { StudyPlanType } from '@talkvane/shared-types';

type Choice = { selectedStudyPlan: StudyPlanType; personId: number };

export const useSaveStudyPlanType = () => {
  const { environment } = useEnvironmentContext();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: ({ selectedStudyPlan, personId }: Choice) =>
      StudyPlanService.setStudyPlan(environment, personId, selectedStudyPlan),
    onError: (error) => {
      reportError(error);
      showFailure();
    },
  });
  return { saveStudyPlan: mutateAsync, isLoading: isPending };
};
