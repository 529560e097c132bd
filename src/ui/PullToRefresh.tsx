import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

type Props = RefreshControlProps & {
  /** The page has a `RefreshButton` of its own. */
  hasButton?: boolean;
};

/** For a mouse, which can't pull. */
export const RefreshButton: ComponentType<{ refreshing?: boolean; onPress: () => void }> = () =>
  null;

export const PullToRefresh: ComponentType<Props> = RefreshControl;
