import { Skeleton, type SkeletonProps } from '@talkvane/components';
import { Colors } from './look/palette';

/** A bar of a card that loads, in the greys and at the pace of the app's own screens. */
export const SkeletonBar = (props: SkeletonProps) => (
  <Skeleton
    {...props}
    backgroundColor={Colors.loadingSkeleton}
    gradientColor={Colors.loadingSkeletonHighlight}
    sweepMs={1200}
  />
);
