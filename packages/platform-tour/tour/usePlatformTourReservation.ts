import { useQuery } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { studentProfileAtom, timeZoneAtom } from '@talkvane/atoms';
import { QueryKeys, useEnvironmentContext } from '@talkvane/hooks';
import { schoolNow } from '@talkvane/platform';
import { PlatformTourService } from '@talkvane/services';
import { selectedPtLanguageAtom } from '../language';
import { delayUntilRefetch } from './reservation';

/** The start of the tour that the student has booked. */
export const usePlatformTourReservation = () => {
  const { environment } = useEnvironmentContext();
  const language = useAtomValue(selectedPtLanguageAtom);
  const timeZone = useAtomValue(timeZoneAtom);
  const profile = useAtomValue(studentProfileAtom);
  const { data, dataUpdatedAt, errorUpdatedAt, isLoading, error, refetch } = useQuery({
    queryKey: [
      QueryKeys.PlatformTourReservation,
      profile?.contactId,
      profile?.preferredLang,
      language,
      timeZone,
    ],
    queryFn: async () => {
      try {
        const start = await PlatformTourService.getReservationByContactIdAndLanguage(
          environment,
          timeZone,
          language!,
          profile?.contactId ?? '',
        );
        return Number.isNaN(start.getTime()) ? null : start;
      } catch (failure) {
        // A 404 means that no tour is booked. Returns `null`, because an error would keep an old booking in
        // the cache.
        if (isAxiosError(failure) && failure.response?.status === 404) return null;
        throw failure;
      }
    },
    enabled: !!language && !!profile,
    retry: false,
  });
  const start = data?.getTime();

  useEffect(() => {
    const delay = start === undefined ? undefined : delayUntilRefetch(start, schoolNow());
    if (isLoading || delay === undefined) return;
    const timer = setTimeout(() => void refetch(), delay);
    return () => clearTimeout(timer);
    // `dataUpdatedAt` and `errorUpdatedAt` restart the timer after each request, even if `start` is the same.
  }, [isLoading, start, dataUpdatedAt, errorUpdatedAt, refetch]);

  return {
    nextTourReservation: data ?? undefined,
    isLoadingNextTourReservation: isLoading,
    nextTourReservationError: error,
  };
};
