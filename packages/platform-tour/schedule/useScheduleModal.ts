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

type Window = { selectedLang?: string | null; fromDate?: Date; toDate?: Date };

/** The tours of some days; only the days count, so one day's answer serves all its openings. */
export const useUpcomingPlatformToursApi = ({ selectedLang, fromDate, toDate }: Window) => {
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

/** The tours of today and tomorrow by day and hour, and the student's choice among them. */
export const useScheduleModal = (selectedLang: string | null | undefined) => {
  const { t } = useTranslation();
  const timeZone = useAtomValue(timeZoneAtom);
  // Apps stay open for days, so each opening looks at the calendar.
  const [now] = useState(() => new Date(schoolNow()));
  // After midnight in Madrid, the tours of that night are still on the school's day before.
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
    /** The slot and the present are compared as the school's wall times, which sort as texts. */
    canScheduleTour: (now: Date) =>
      !!timeZone &&
      !!slotSelected &&
      slotSelected.reservationDate > dateToReservationString(now, timeZone),
  };
};
