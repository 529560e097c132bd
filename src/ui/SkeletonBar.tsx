import { Skeleton, type SkeletonProps } from '@talkvane/components';
import { Colors } from './look/palette';

/** A skeleton bar in the gray and at the speed that the app's own screens use. */
export const SkeletonBar = (props: SkeletonProps) => (
  <Skeleton
    {...props}
    backgroundColor={Colors.loadingSkeleton}
    gradientColor={Colors.loadingSkeletonHighlight}
    sweepMs={1200}
  />
);
