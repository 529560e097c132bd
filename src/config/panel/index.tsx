import { lazy, Suspense, type ComponentProps } from 'react';

const Panel = lazy(() => import('./DevPanel').then((module) => ({ default: module.DevPanel })));

/** The testers' panel. Its code is fetched when it first opens, since students never open it. */
export const DevPanel = (props: ComponentProps<typeof Panel>) =>
  props.visible ? (
    <Suspense fallback={null}>
      <Panel {...props} />
    </Suspense>
  ) : null;

export { RepeatedTapFeedback } from './RepeatedTapFeedback';
