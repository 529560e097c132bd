import { createClient } from '@prismicio/client';
import { useQuery } from '@tanstack/react-query';
import { fetchInTime, serviceUrl } from '@talkvane/platform';
import { asList } from '@talkvane/services';

/** Asks with the platform's plain `fetch`: the content service must never see the student's token. */
const client = createClient('content', {
  documentAPIEndpoint: `${serviceUrl('prod', 'cms')}/api/v2`,
  defaultParams: { lang: '*' },
  fetch: (address, init) => fetchInTime(address, init),
});
// A cookie must not choose which edition of the texts is shown.
client.disableAutoPreviews();

/** The editors' texts that fit the predicates, in every language. */
export const usePrismicQuery = (predicates?: string | string[]) => {
  const { data, isLoading } = useQuery({
    queryKey: ['prismic', predicates],
    queryFn: async () =>
      asList((await client.get({ filters: [predicates ?? []].flat() })).results, 'lang', 'data'),
    enabled: !!predicates,
  });
  return { results: data, isLoading };
};
