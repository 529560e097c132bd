import { RefreshButton } from '../ui';
import { useHomeRefresh } from './useHomeRefresh';

const HomeRefreshButton = () => {
  const { isRefreshing, refresh } = useHomeRefresh();
  return <RefreshButton refreshing={isRefreshing} onPress={refresh} />;
};

/** The refresh button in the home's first header. Created once, so that the header doesn't re-render. */
export const homeRefreshButton = <HomeRefreshButton />;
