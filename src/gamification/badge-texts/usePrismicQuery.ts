import { createClient, type PrismicDocument, type QueryParams } from '@prismicio/client';
import { fetchInTime } from '@talkvane/platform';
import { asList } from '@talkvane/services';
import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../../config';

/** Documents of the content service that fit the predicates, or null; asked for anew each time. */
export const usePrismicQuery = (predicates: string[], options: QueryParams) => {
  const { prismicUrl } = useConfigContext().config;
  const { data, isLoading: loading } = useQuery({
    queryKey: ['badge-texts', prismicUrl, predicates, options],
    queryFn: async () => {
      // The platform's plain `fetch`: the content service must never see the student's token.
      const client = createClient('content', {
        documentAPIEndpoint: prismicUrl,
        fetch: (address, init) => fetchInTime(address, init),
      });
      client.disableAutoPreviews();
      return asList(
        (await client.get({ ...options, filters: predicates })).results,
        'lang',
        'data',
      );
    },
    gcTime: 0,
  });
  const results: PrismicDocument[] | null = data ?? null;
  return [results, loading] as const;
};
