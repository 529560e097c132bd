import { Skeleton, type SkeletonProps } from '@talkvane/components';
import { Colors } from './look/palette';

/** A skeleton bar with the color and speed of the app's own screens. */
export const SkeletonBar = (props: SkeletonProps) => (
  <Skeleton
    {...props}
    backgroundColor={Colors.loadingSkeleton}
    gradientColor={Colors.loadingSkeletonHighlight}
    sweepMs={1200}
  />
);
