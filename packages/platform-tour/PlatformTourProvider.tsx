import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import type { ReactNode } from 'react';
import { useShallowMemo } from '@talkvane/utils';

/**
 * If a callback returns a promise, its button ignores presses until the promise settles. So no second meeting
 * starts.
 */
type Callbacks = {
  /** Starts a test meeting, so that students can check their device. */
  onZoomLinkPress: () => unknown;
  onDownloadPdfPress: () => void;
  /** Joins the tour at this link. */
  onSignUpPress: (meetingLink?: string) => unknown;
};

const [CallbacksProvider, usePlatformTourContext] = constate(
  ({ onZoomLinkPress, onDownloadPdfPress, onSignUpPress }: Callbacks) =>
    useShallowMemo({ onZoomLinkPress, onDownloadPdfPress, onSignUpPress }),
);
export { usePlatformTourContext };

type Props = Callbacks & { queryClient: QueryClient; children: ReactNode };

/** Provides the app's callbacks to the platform tour. */
export const PlatformTourProvider = ({ queryClient, ...host }: Props) => (
  <QueryClientProvider client={queryClient}>
    <CallbacksProvider {...host} />
  </QueryClientProvider>
);
