import { useSteady, useSteadyActions } from '@talkvane/utils';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useErrands } from '../../unsent/useErrands';
import type { IndustryTag } from './industry-tags';
import { useIndustryContentApi } from './useIndustryContentApi';

const queryKey = ['selectedIndustries'];
const none: IndustryTag[] = [];

/** The fields of work that the student chose. A change shows at once. */
const useIndustryContent = () => {
  const queries = useQueryClient();
  const { send } = useErrands();
  const { fetchSelectedIndustries } = useIndustryContentApi();
  const { data, isLoading } = useQuery({ queryKey, queryFn: fetchSelectedIndustries });

  const industries = data ?? none;
  const actions = useSteadyActions({
    updateIndustries: async (tags: IndustryTag[]) => {
      queries.setQueryData(queryKey, tags);
      // An answer that is on its way is older.
      void queries.cancelQueries({ queryKey }, { revert: false });
      await send({ type: 'Industries', id: 'own', tags });
      await queries.invalidateQueries({ queryKey });
    },
    removeIndustry: (id: IndustryTag['id']) =>
      actions.updateIndustries(industries.filter((tag) => tag.id !== id)),
  });
  return useSteady({ industries, isLoaded: !!data, isLoading, ...actions });
};

export const [IndustryContentProvider, useIndustryContentContext] = constate(useIndustryContent);
