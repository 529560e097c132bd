import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { timeZoneAtom } from '@talkvane/atoms';
import { useEnvironmentContext } from '@talkvane/hooks';
import { schoolNow } from '@talkvane/platform';
import { PlatformTourService } from '@talkvane/services';
import { addOneDay, dateToReservationString, dateToStandardString } from '@talkvane/utils';
import {
  dayOf,
  mapScheduleSlotsIntoDays,
  mapUpcomingPlatformToursIntoScheduleSlots,
  paginateTimes,
  type PTScheduleSlotValue,
} from './slots';

type TourFilter = { selectedLang?: string | null; fromDate?: Date; toDate?: Date };

/**
 * The tours between two dates. The query key contains no times of day, because they would change all the
 * time.
 */
export const useUpcomingPlatformToursApi = ({ selectedLang, fromDate, toDate }: TourFilter) => {
  const { environment } = useEnvironmentContext();
  const query = useQuery({
    queryKey: [
      'upcoming-platform-tours',
      selectedLang,
      fromDate && dateToStandardString(fromDate),
      toDate && dateToStandardString(toDate),
    ],
    queryFn: () =>
      PlatformTourService.getUpcomingPlatformToursWithoutDuplicates(
        environment,
        fromDate!,
        toDate!,
        selectedLang!,
      ),
    enabled: !!selectedLang && !!fromDate && !!toDate,
  });
  return {
    query,
    upcomingPlatformTours: query.data,
    isLoadingUpcomingPlatformTours: query.isLoading,
    upcomingPlatformToursError: query.error,
  };
};

/** Today's and tomorrow's tours by day and hour, and the student's selection. */
export const useScheduleModal = (selectedLang: string | null | undefined) => {
  const { t } = useTranslation();
  const timeZone = useAtomValue(timeZoneAtom);
  // The time at which the dialog opened.
  const [now] = useState(() => new Date(schoolNow()));
  // Requests the tours from today's date in the school's time zone. The student's date may already be a day
  // later, so it would leave out the next tours.
  const fromDate = new Date(dateToReservationString(now, timeZone));
  const { query, upcomingPlatformTours } = useUpcomingPlatformToursApi({
    selectedLang,
    fromDate,
    toDate: addOneDay(now),
  });
  const [daySelected, onDayChange] = useState<string>();
  const [slotSelected, onSlotScheduleSelected] = useState<PTScheduleSlotValue>();

  const slots = useMemo(
    () =>
      mapUpcomingPlatformToursIntoScheduleSlots(timeZone, upcomingPlatformTours).filter(
        ({ date }) => date >= dayOf(now),
      ),
    [timeZone, upcomingPlatformTours, now],
  );
  const days = mapScheduleSlotsIntoDays(slots, selectedLang) ?? [];
  const slotsOfDay = daySelected && slots.filter(({ date }) => date === daySelected);
  const upTo = t('onboarding.scheduleTour.upTo');
  const timePages = slotsOfDay ? paginateTimes(slotsOfDay, upTo) : undefined;

  return {
    query,
    days,
    timePages,
    daySelected,
    onDayChange,
    slotSelected,
    onSlotScheduleSelected,
    /** Whether the selected tour is in the future. Compares both times as texts in the school's time zone. */
    canScheduleTour: (now: Date) =>
      !!timeZone &&
      !!slotSelected &&
      slotSelected.reservationDate > dateToReservationString(now, timeZone),
  };
};
