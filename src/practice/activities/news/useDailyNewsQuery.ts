import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { useConfigContext } from '../../../config';
import { contentNameOf, contentPath, readNews, type PracticeItem } from '../content';

const nameIn = (item: PracticeItem) => {
  try {
    return { q: contentNameOf(item), error: null };
  } catch (error) {
    return { q: '', error };
  }
};

const useDailyNewsApi = () => {
  const { config } = useConfigContext();
  return {
    fetchArticles: async (q: string) => {
      const { data } = await axios.get(
        `${config.lp2ContentServicesUrl}/dailynews/slides/${contentPath(q)}`,
      );
      return readNews(data);
    },
  };
};

export const useDailyNewsQuery = (item: PracticeItem) => {
  const { fetchArticles } = useDailyNewsApi();
  const { q, error: urlError } = nameIn(item);
  const { data, isLoading, error } = useQuery({
    queryKey: ['daily-news', q],
    queryFn: () => fetchArticles(q),
    enabled: !!q,
  });
  return { data, isLoading, error: urlError ?? error };
};
