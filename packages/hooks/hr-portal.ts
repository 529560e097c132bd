import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { HRPortalReportsService, HRPortalSignUpService } from '@talkvane/services';
import type { ReportFileType, ReportType } from '@talkvane/shared-types';
import { useEnvironmentContext } from './environment';

type Report = {
  accessToken: string;
  purchaserId: string;
  organization: string;
  reportType: ReportType;
  fileType: ReportFileType;
  params?: Record<string, unknown>;
  briLanguageCode?: string;
};

export const useHRPortalReport = () => {
  const { environment } = useEnvironmentContext();
  const { mutateAsync, isPending, isSuccess, reset } = useMutation({
    mutationFn: (report: Report) =>
      HRPortalReportsService.getReport(
        environment,
        report.accessToken,
        report.purchaserId,
        report.organization,
        report.reportType,
        report.fileType,
        report.params,
        report.briLanguageCode,
      ),
  });
  // Removes the report from the mutation's state, because reports are large. The caller has already received
  // it from `getReport`.
  useEffect(() => {
    if (isSuccess) reset();
  }, [isSuccess, reset]);
  return { getReport: mutateAsync, isLoading: isPending, isSuccess };
};

export const useHRPortalSignUp = () => {
  const { environment } = useEnvironmentContext();
  const { mutateAsync, isPending, isSuccess, error } = useMutation({
    mutationFn: ({ email, purchaserId }: { email: string; purchaserId: string }) =>
      HRPortalSignUpService.signUp(environment, email, purchaserId),
  });
  return {
    signUp: mutateAsync,
    isSignUpSuccess: isSuccess,
    isSignUpLoading: isPending,
    signUpError: error,
  };
};
