import { createClient, type PrismicDocument, type QueryParams } from '@prismicio/client';
import { fetchContent } from '@talkvane/platform';
import { asList } from '@talkvane/services';
import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../../config';

/** Documents of the content service that match the predicates, or null. Not cached after unmount. */
export const usePrismicQuery = (predicates: string[], options: QueryParams) => {
  const { prismicUrl } = useConfigContext().config;
  const { data, isLoading: loading } = useQuery({
    queryKey: ['badge-texts', prismicUrl, predicates, options],
    queryFn: async () => {
      // Plain `fetch`, because the app's HTTP client would send the student's token to the content service.
      const client = createClient('content', {
        documentAPIEndpoint: prismicUrl,
        fetch: fetchContent,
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
