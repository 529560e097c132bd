import { createClient } from '@prismicio/client';
import { useQuery } from '@tanstack/react-query';
import { fetchContent, serviceUrl } from '@talkvane/platform';
import { asList } from '@talkvane/services';

/** Doesn't use the app's HTTP client, because the content service must never see the student's token. */
const client = createClient('content', {
  documentAPIEndpoint: `${serviceUrl('prod', 'cms')}/api/v2`,
  defaultParams: { lang: '*' },
  fetch: fetchContent,
});
// Ignores preview cookies, which could make the app show unpublished texts.
client.disableAutoPreviews();

/** Fetches the documents that match the predicates, in every language. */
export const usePrismicQuery = (predicates?: string | string[]) => {
  const { data, isLoading } = useQuery({
    queryKey: ['prismic', predicates],
    queryFn: async () =>
      asList((await client.get({ filters: [predicates ?? []].flat() })).results, 'lang', 'data'),
    enabled: !!predicates,
  });
  return { results: data, isLoading };
};
