import { useEnvironmentContext } from '@talkvane/hooks';
import { BilingualTeacherService } from '@talkvane/services';
import type { BilingualFallbackType, TeacherType } from '@talkvane/shared-types';
import { useMutation } from '@tanstack/react-query';
import { useLCOnboardingContext } from '../flow/context';

type Request = {
  selectedTeacherType: TeacherType;
  selectedBilingualFallbackType?: BilingualFallbackType;
};

export const useSelectTeacherType = () => {
  const { environment } = useEnvironmentContext();
  const { personId } = useLCOnboardingContext();
  const { mutateAsync, isPending } = useMutation({
    mutationKey: ['selectTeacherType', personId],
    mutationFn: async ({ selectedTeacherType, selectedBilingualFallbackType }: Request) => {
      if (!personId) throw new Error('Missing personId');
      return BilingualTeacherService.updatePreferredTeacherType(
        environment,
        personId,
        selectedTeacherType,
        selectedBilingualFallbackType,
      );
    },
  });
  return { selectTeacherType: mutateAsync, isLoading: isPending };
};
