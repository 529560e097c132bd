import { useShallowMemo, useStableCallbacks } from '@talkvane/utils';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import type { IndustryTag } from './industry-tags';
import { useIndustryContentApi } from './useIndustryContentApi';

const queryKey = ['selectedIndustries'];
const none: IndustryTag[] = [];

/** The industries that the student has chosen. Updates are optimistic. */
const useIndustryContent = () => {
  const queryClient = useQueryClient();
  const { send } = useOfflineQueue();
  const { fetchSelectedIndustries } = useIndustryContentApi();
  const { data, isLoading } = useQuery({ queryKey, queryFn: fetchSelectedIndustries });

  const industries = data ?? none;
  const actions = useStableCallbacks({
    updateIndustries: async (tags: IndustryTag[]) => {
      queryClient.setQueryData(queryKey, tags);
      // Cancels a pending request, because its response would undo this change.
      void queryClient.cancelQueries({ queryKey }, { revert: false });
      await send({ type: 'Industries', id: 'own', tags });
      await queryClient.invalidateQueries({ queryKey });
    },
    removeIndustry: (id: IndustryTag['id']) =>
      actions.updateIndustries(industries.filter((tag) => tag.id !== id)),
  });
  return useShallowMemo({ industries, isLoaded: !!data, isLoading, ...actions });
};

export const [IndustryContentProvider, useIndustryContentContext] = constate(useIndustryContent);
