import equal from 'fast-deep-equal';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollViewInstance,
} from 'react-native';
import { timeZoneAtom } from '@talkvane/atoms';
import {
  EmptyState,
  QueryView,
  ToastProvider,
  ToggleButton,
  ToggleButtonGroup,
  ToggleButtonPaginatedGrid,
  useToastMessage,
  VTButton,
  VTModal,
  VTText,
} from '@talkvane/components';
import { reportError, schoolNow } from '@talkvane/platform';
import { useDimension, useReducedMotion, useStyledTheme } from '@talkvane/themes';
import { dayOf, serverDateToPTUpcomingScheduleSlot, type PTScheduleSlotValue } from './slots';
import { useSavePlatformTourReminder } from './useSavePlatformTourReminder';
import { useScheduleModal } from './useScheduleModal';

type Props = {
  selectedLang: string | null | undefined;
  /** The start of the booked tour, which may be in the past. */
  tourReservation?: Date;
  visible: boolean;
  onClose: () => void;
  /** Called once the booking has been sent, without waiting for the response. */
  onSchedulePress: () => void;
};

const LOW_WINDOW = 720;
/** The dialog's minimum height. In a lower window, the whole dialog scrolls, not only its list. */
const MIN_HEIGHT = 400;

const Schedule = ({
  selectedLang,
  tourReservation,
  onClose,
  onSchedulePress,
}: Omit<Props, 'visible'>) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const { height, fontScale } = useWindowDimensions();
  const { showToast } = useToastMessage();
  const prefersReducedMotion = useReducedMotion();
  const list = useRef<ScrollViewInstance>(null);
  const timeZone = useAtomValue(timeZoneAtom);
  const { mutateAsync, isPending } = useSavePlatformTourReminder();
  const {
    query,
    days,
    timePages,
    daySelected,
    onDayChange,
    slotSelected,
    onSlotScheduleSelected,
    canScheduleTour,
  } = useScheduleModal(selectedLang);

  const booked = tourReservation && serverDateToPTUpcomingScheduleSlot(tourReservation, timeZone);
  const [preselected, setPreselected] = useState<PTScheduleSlotValue>();
  // Compares the times, not the objects, because a refetch of the same booking must not reset the student's
  // choice.
  if (booked && !equal(booked, preselected)) {
    setPreselected(booked);
    onDayChange(dayOf(tourReservation));
    onSlotScheduleSelected(booked);
  }

  const schedule = () => {
    if (!slotSelected) return;
    if (!canScheduleTour(new Date(schoolNow()))) {
      showToast({ type: 'warning', message: t('onboarding.scheduleTour.notAvailable') });
      return;
    }
    mutateAsync(slotSelected).catch(reportError);
    onSchedulePress();
  };

  return (
    <ScrollView
      contentContainerStyle={{
        paddingVertical: 32,
        maxHeight: Math.max(height, MIN_HEIGHT * fontScale),
      }}
    >
      <VTText fontSize={20} fontType="medium" color={color.primary} style={styles.title}>
        {`${t('onboarding.scheduleTour.headline')} ${t('onboarding.scheduleTour.title')}`}
      </VTText>
      <ScrollView
        nestedScrollEnabled
        style={[
          styles.scroll,
          height < LOW_WINDOW
            ? { maxHeight: Math.max(height, MIN_HEIGHT) - 175 }
            : { minHeight: 364 },
        ]}
        ref={list}
        // Scrolls down once a day is selected, because its times would be out of view in a low window.
        onContentSizeChange={() => {
          if (daySelected) list.current?.scrollToEnd({ animated: !prefersReducedMotion });
        }}
      >
        <VTText fontSize="small" fontType="light" style={styles.caption}>
          {t('day')}
        </VTText>
        <QueryView
          query={query}
          skeleton={null}
          isEmpty={() => !days.length}
          empty={<EmptyState title={t('onboarding.platformTour.noScheduledTours')} />}
        >
          {() => (
            <>
              <ToggleButtonGroup<string>
                // Remounts the buttons for a new booking, because they would keep the old selection.
                key={preselected?.reservationDate}
                accessibilityLabel={t('day')}
                value={daySelected}
                onChange={([day]) => onDayChange(day)}
              >
                {days.map(({ label, value }) => (
                  <ToggleButton
                    key={value}
                    label={label}
                    value={value}
                    containerStyle={styles.day}
                  />
                ))}
              </ToggleButtonGroup>
              {!!timePages?.length && (
                <ToggleButtonPaginatedGrid
                  pages={timePages}
                  prevButtonLabel={t('onboarding.scheduleTour.previousHour')}
                  nextButtonLabel={t('onboarding.scheduleTour.nextHour')}
                  centered
                  selectedItem={slotSelected}
                  onItemSelected={onSlotScheduleSelected}
                  style={styles.hours}
                />
              )}
            </>
          )}
        </QueryView>
      </ScrollView>
      <View style={[styles.buttons, isMobile ? styles.stacked : styles.inRow]}>
        <VTButton
          type="accent"
          testID="schedule-button"
          loading={isPending}
          disabled={!slotSelected || isPending || equal(slotSelected, booked)}
          onPress={schedule}
        >
          {t('onboarding.scheduleTour.scheduleTour')}
        </VTButton>
        <VTButton mode="text" type="dark0" testID="close-button" onPress={onClose}>
          {t('buttons.CANCEL')}
        </VTButton>
      </View>
    </ScrollView>
  );
};

/** Books a tour, or changes the booking. Preselects the booked tour whenever it opens. */
export const PTScheduleModal = ({ visible, ...schedule }: Props) => {
  const { t } = useTranslation();
  return (
    <VTModal
      visible={visible}
      fullscreenMobile={false}
      accessibilityLabel={t('onboarding.scheduleTour.title')}
      onClose={schedule.onClose}
    >
      <ToastProvider>
        <Schedule {...schedule} />
      </ToastProvider>
    </VTModal>
  );
};

const styles = StyleSheet.create({
  title: { marginHorizontal: 32, paddingRight: 20 },
  scroll: { flexGrow: 0, marginTop: 36, paddingHorizontal: 32 },
  caption: { textTransform: 'uppercase' },
  day: { marginVertical: 8, minHeight: 44, alignItems: 'center', paddingHorizontal: 12 },
  hours: { marginTop: 32 },
  buttons: { marginTop: 24, marginHorizontal: 32, gap: 16, alignItems: 'center' },
  stacked: { flexDirection: 'column' },
  inRow: { flexDirection: 'row-reverse', justifyContent: 'center' },
});
