import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import { createContext, useContext, type ReactNode } from 'react';
import { useSteady } from '@talkvane/utils';

/** While the promise of a press is open, its button starts no second meeting. */
type Callbacks = {
  /** Starts a meeting that tests the device. */
  onZoomLinkPress: () => unknown;
  onDownloadPdfPress: () => void;
  /** Joins the tour behind the link. */
  onSignUpPress: (meetingLink?: string) => unknown;
};

const PlatformTourContext = createContext<Callbacks | null>(null);

type Props = Callbacks & { queryClient: QueryClient; children?: ReactNode };

/** What the tour needs of the app around it. */
export const PlatformTourProvider = ({ queryClient, children, ...callbacks }: Props) => {
  const { onZoomLinkPress, onDownloadPdfPress, onSignUpPress } = callbacks;
  const value = useSteady({ onZoomLinkPress, onDownloadPdfPress, onSignUpPress });
  return (
    <QueryClientProvider client={queryClient}>
      <PlatformTourContext value={value}>{children}</PlatformTourContext>
    </QueryClientProvider>
  );
};

export const usePlatformTourContext = () => {
  const callbacks = useContext(PlatformTourContext);
  if (!callbacks) throw new Error('The platform tour needs its provider');
  return callbacks;
};
