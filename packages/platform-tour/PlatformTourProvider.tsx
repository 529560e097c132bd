import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import type { ReactNode } from 'react';
import { useSteady } from '@talkvane/utils';

/** While the promise of a press is open, its button starts no second meeting. */
type Callbacks = {
  /** Starts a meeting that tests the device. */
  onZoomLinkPress: () => unknown;
  onDownloadPdfPress: () => void;
  /** Joins the tour behind the link. */
  onSignUpPress: (meetingLink?: string) => unknown;
};

const [CallbacksProvider, usePlatformTourContext] = constate(
  ({ onZoomLinkPress, onDownloadPdfPress, onSignUpPress }: Callbacks) =>
    useSteady({ onZoomLinkPress, onDownloadPdfPress, onSignUpPress }),
);
export { usePlatformTourContext };

type Props = Callbacks & { queryClient: QueryClient; children: ReactNode };

/** What the tour needs of the app around it. */
export const PlatformTourProvider = ({ queryClient, ...host }: Props) => (
  <QueryClientProvider client={queryClient}>
    <CallbacksProvider {...host} />
  </QueryClientProvider>
);
