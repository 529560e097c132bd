import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

type Props = RefreshControlProps & {
  /** For pages where the browser's button would cover what stands at the top right. */
  isButtonBelow?: boolean;
};

export const PullToRefresh: ComponentType<Props> = RefreshControl;
