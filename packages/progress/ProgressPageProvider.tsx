import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useMemo, type ReactNode } from 'react';
import { prepareCertificatesListData } from './certificates';
import { useGetProgress } from './queries';

type Props = {
  personId?: number;
  handleDownloadCertificate: (level: number) => void;
  handleShareCertificate: (level: number) => void;
};

const useProgressPage = ({ personId, ...handlers }: Props) => {
  const progressQuery = useGetProgress(personId);
  const { data: progressData, isLoading: isProgressLoading } = progressQuery;
  const allCertificatesList = useMemo(
    () => prepareCertificatesListData(progressData),
    [progressData],
  );
  return { progressData, isProgressLoading, progressQuery, allCertificatesList, ...handlers };
};

const [ProgressProvider, useProgressPageContext] = constate(useProgressPage);
export { useProgressPageContext };

/** Provides the student's certificates and progress in each level. */
export const ProgressPageProvider = ({
  queryClient,
  ...props
}: Props & { queryClient: QueryClient; children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <ProgressProvider {...props} />
  </QueryClientProvider>
);
