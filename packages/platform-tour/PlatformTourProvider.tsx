import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import type { ReactNode } from 'react';
import { useShallowMemo } from '@talkvane/utils';

/** A button ignores presses while its callback's promise is pending, so that no second meeting starts. */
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
