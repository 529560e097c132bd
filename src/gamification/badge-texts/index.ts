export { PrismicRichText } from './PrismicRichText';
export { PrismicSkeleton } from './PrismicSkeleton';
export { useBadgeDescription } from './useBadgeDescription';
