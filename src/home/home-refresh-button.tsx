import { RefreshButton } from '../ui';
import { useHomeRefresh } from './useHomeRefresh';

const HomeRefreshButton = () => {
  const { isRefreshing, refresh } = useHomeRefresh();
  return <RefreshButton refreshing={isRefreshing} onPress={refresh} />;
};

/** For the header of the home's first section; one element for good draws none of it again. */
export const homeRefreshButton = <HomeRefreshButton />;
