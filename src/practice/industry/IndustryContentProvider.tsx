import { useToastMessage } from '@talkvane/components';
import { log } from '@talkvane/platform';
import { useSteady } from '@talkvane/utils';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import type { IndustryTag } from './industry-tags';
import { useIndustryContentApi } from './useIndustryContentApi';

const queryKey = ['selectedIndustries'];
const none: IndustryTag[] = [];

/** The fields of work that the student chose. A change shows at once and is taken back if it fails. */
const useIndustryContent = () => {
  const { t } = useTranslation();
  const { showToast } = useToastMessage();
  const queries = useQueryClient();
  const { fetchSelectedIndustries, updateSelectedIndustries } = useIndustryContentApi();
  const { data, isLoading } = useQuery({ queryKey, queryFn: fetchSelectedIndustries });

  /** What a later change shows is newer than anything the school could answer now. */
  const isLastChange = () => queries.isMutating({ mutationKey: queryKey }) === 1;
  const { mutate: updateIndustries } = useMutation({
    mutationKey: queryKey,
    // Changes go out one after the other, so that the school keeps the last one.
    scope: { id: queryKey[0] },
    mutationFn: updateSelectedIndustries,
    onMutate: async (next: IndustryTag[]) => {
      const before = queries.getQueryData<IndustryTag[]>(queryKey);
      queries.setQueryData(queryKey, next);
      await queries.cancelQueries({ queryKey }, { revert: false });
      return { before };
    },
    onError: (error, _next, context) => {
      // An empty list would pass for the student's choice where none was known.
      if (isLastChange()) {
        if (context?.before) queries.setQueryData(queryKey, context.before);
        else void queries.resetQueries({ queryKey });
      }
      showToast({ message: t('industrycontent.selected.saveError'), type: 'warning' });
      log.error('The chosen industries were not saved', error);
    },
    onSettled: () => (isLastChange() ? queries.invalidateQueries({ queryKey }) : undefined),
  });

  const industries = data ?? none;
  const removeIndustry = useCallback(
    (id: IndustryTag['id']) => updateIndustries(industries.filter((tag) => tag.id !== id)),
    [industries, updateIndustries],
  );
  return useSteady({ industries, isLoaded: !!data, isLoading, updateIndustries, removeIndustry });
};

export const [IndustryContentProvider, useIndustryContentContext] = constate(useIndustryContent);
