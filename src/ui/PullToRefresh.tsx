import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { refreshAndTell, type Refresh } from './refresh';

type Props = Omit<RefreshControlProps, 'onRefresh'> & {
  onRefresh: Refresh;
  /** The page has a `RefreshButton` of its own. */
  hasButton?: boolean;
};

/** For a mouse, which can't pull. */
export const RefreshButton: ComponentType<{ refreshing?: boolean; onPress: Refresh }> = () => null;

/** The scroll view adds its own to what a page gives. */
export const PullToRefresh = ({ onRefresh, hasButton: _, ...rest }: Props) => (
  <RefreshControl {...rest} onRefresh={() => refreshAndTell(onRefresh)} />
);
