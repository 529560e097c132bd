import { RefreshButton } from '../ui';
import { useHomeRefresh } from './useHomeRefresh';

const HomeRefreshButton = () => {
  const { isRefreshing, refresh } = useHomeRefresh();
  return <RefreshButton refreshing={isRefreshing} onPress={refresh} />;
};

/**
 * The home's refresh button. Created once, because a new element would re-render the header that contains it.
 */
export const homeRefreshButton = <HomeRefreshButton />;
