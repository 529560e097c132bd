import { lazyPart } from '@talkvane/utils';
import { Suspense, type ComponentProps } from 'react';

const Panel = lazyPart(() => import('./DevPanel').then((module) => module.DevPanel));

/** The testers' panel. Its code is fetched when it first opens, since students never open it. */
export const DevPanel = (props: ComponentProps<typeof Panel>) =>
  props.visible ? (
    <Suspense fallback={null}>
      <Panel {...props} />
    </Suspense>
  ) : null;

export { RepeatedTapFeedback } from './RepeatedTapFeedback';
