export { PrismicRichText } from './PrismicRichText';
export { PrismicSkeleton } from './PrismicSkeleton';
export { useBadgeDescription, type BadgeText } from './useBadgeDescription';
