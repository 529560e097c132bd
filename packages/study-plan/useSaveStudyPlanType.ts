import { useMutation } from '@tanstack/react-query';
import { useEnvironmentContext } from '@talkvane/hooks';
import { StudyPlanService } from '@talkvane/services';
import type { StudyPlanType } from '@talkvane/shared-types';

type Choice = { selectedStudyPlan: StudyPlanType; personId: number };

export const useSaveStudyPlanType = () => {
  const { environment } = useEnvironmentContext();
  const { mutateAsync, isPending } = useMutation({
    mutationFn: ({ selectedStudyPlan, personId }: Choice) =>
      StudyPlanService.setStudyPlan(environment, personId, selectedStudyPlan),
  });
  return { saveStudyPlan: mutateAsync, isLoading: isPending };
};
