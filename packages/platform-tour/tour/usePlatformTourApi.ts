import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { useEnvironmentContext } from '@talkvane/hooks';
import { PlatformTourService } from '@talkvane/services';
import { selectedPtLanguageAtom } from '../language';

/** The tour that students can join now, or else the next one. */
export const usePlatformTourApi = () => {
  const { environment } = useEnvironmentContext();
  const language = useAtomValue(selectedPtLanguageAtom);
  const { data, dataUpdatedAt, isLoading, error, refetch } = useQuery({
    queryKey: ['next-platform-tour', language],
    queryFn: () => PlatformTourService.getNextPlatformTour(environment, language ?? undefined),
    enabled: !!language,
  });
  return {
    nextPlatformTour: data,
    updatedAt: dataUpdatedAt,
    isLoadingNextPlatformTour: isLoading,
    nextPlatformTourError: error,
    fetchNextTour: useCallback(() => refetch({ cancelRefetch: false }), [refetch]),
  };
};
