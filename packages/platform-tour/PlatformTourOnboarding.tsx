import { useAtom, useAtomValue } from 'jotai';
import { useState } from 'react';
import { studentProfileAtom } from '@talkvane/atoms';
import { CenteredLoading, mt } from '@talkvane/components';
import { useEventEmmiter } from '@talkvane/hooks';
import { schoolNow } from '@talkvane/platform';
import { PlatformTourEventType } from './events';
import { selectedPtLanguageAtom } from './language';
import { PTLanguageModal } from './PTLanguageModal';
import { PTOnboardingBody } from './PTOnboardingBody';
import { PTScheduleModal } from './schedule/PTScheduleModal';
import { canBook } from './tour/reservation';
import { usePlatformTourReservation } from './tour/usePlatformTourReservation';

/** The page for platform tours (meetings that explain the app). First lets students choose a language. */
export const PlatformTourOnboarding = ({ onModalClosed }: { onModalClosed?: () => void }) => {
  const profile = useAtomValue(studentProfileAtom);
  const [language, setLanguage] = useAtom(selectedPtLanguageAtom);
  const { nextTourReservation } = usePlatformTourReservation();
  const { emit } = useEventEmmiter();
  const [isScheduling, setIsScheduling] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  const distance = nextTourReservation ? nextTourReservation.getTime() - schoolNow() : 0;
  const closeSchedule = () => setIsScheduling(false);

  return (
    <>
      {profile ? (
        <PTOnboardingBody
          disabled={!language}
          showScheduler={canBook(distance)}
          tourReservation={distance > 0 ? nextTourReservation! : null}
          onScheduleTourPress={() => setIsScheduling(true)}
        />
      ) : (
        <CenteredLoading size={100} style={mt(50)} />
      )}
      {isScheduling && (
        <PTScheduleModal
          visible
          selectedLang={language}
          tourReservation={nextTourReservation}
          onClose={closeSchedule}
          onSchedulePress={closeSchedule}
        />
      )}
      <PTLanguageModal
        // Stays closed while `language` is `undefined`, because it is still being read from the device.
        visible={language === null && !isLeaving}
        onLanguageSelected={setLanguage}
        onClose={() => {
          emit(PlatformTourEventType.LANGUAGE_MODAL_CLOSED);
          if (!onModalClosed) return;
          onModalClosed();
          setIsLeaving(true);
        }}
      />
    </>
  );
};
