import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import type { ReactNode } from 'react';
import { ToastProvider } from '@talkvane/components';
import { useEventEmmiter } from '@talkvane/hooks';
import { useShallowMemo } from '@talkvane/utils';
import { useStudyPlanFlowReducer } from './useStudyPlanFlowReducer';

const useStudyPlan = ({ personId }: { personId?: number }) => {
  const { emit } = useEventEmmiter();
  const flow = useStudyPlanFlowReducer({ CurrentComponent: 'StudyPlanSelectionPage' }, emit);
  return useShallowMemo({ personId, emit, ...flow });
};

const [StudyPlanContext, useStudyPlanContext] = constate(useStudyPlan);
export { useStudyPlanContext };

type Props = { client: QueryClient; personId?: number; children: ReactNode };

export const StudyPlanProvider = ({ client, personId, children }: Props) => (
  <QueryClientProvider client={client}>
    <StudyPlanContext personId={personId}>
      <ToastProvider>{children}</ToastProvider>
    </StudyPlanContext>
  </QueryClientProvider>
);
