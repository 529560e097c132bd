import { lazyPart } from '@talkvane/utils';
import type { ComponentProps } from 'react';

const Panel = lazyPart(() => import('./DevPanel').then((module) => module.DevPanel));

/** The testers' panel. Its code is fetched when it first opens, since students never open it. */
export const DevPanel = (props: ComponentProps<typeof Panel>) =>
  props.visible ? <Panel {...props} /> : null;

export { RepeatedTapFeedback } from './RepeatedTapFeedback';
