import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { refreshOrShowError, type Refresh } from './refresh';

type Props = Omit<RefreshControlProps, 'onRefresh'> & {
  onRefresh: Refresh;
  /** Whether the page renders a `RefreshButton` itself. */
  hasButton?: boolean;
};

/** No-op: only browsers show this button, for students who use a mouse and can't pull. */
export const RefreshButton: ComponentType<{ refreshing?: boolean; onPress: Refresh }> = () => null;

/** Passes all other props on, because the scroll view also sets props on its refresh control. */
export const PullToRefresh = ({ onRefresh, hasButton: _, ...rest }: Props) => (
  <RefreshControl {...rest} onRefresh={() => refreshOrShowError(onRefresh)} />
);
