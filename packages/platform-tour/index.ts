export { PlatformTourEventType } from './events';
export { PlatformTourOnboarding } from './PlatformTourOnboarding';
export { PlatformTourProvider, usePlatformTourContext } from './PlatformTourProvider';
export { serverDateToPTUpcomingScheduleSlot } from './schedule/slots';
export { useSavePlatformTourReminder } from './schedule/useSavePlatformTourReminder';
export { useScheduleModal } from './schedule/useScheduleModal';
export { usePlatformTour } from './tour/usePlatformTour';
export { usePlatformTourReservation } from './tour/usePlatformTourReservation';
