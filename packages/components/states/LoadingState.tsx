import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';

const SKELETON_DELAY_MS = 200;

/** The number of loading states that are visible now. */
let visibleCount = 0;

/**
 * Registers a visible loading state, so that skeletons which follow it appear without delay. Call the returned
 * function when the loading state disappears.
 */
export const countAsLoading = () => {
  visibleCount += 1;
  return () => {
    visibleCount -= 1;
  };
};

type Props = {
  children: ReactNode;
  /** Whether the skeleton replaces a whole page. It then appears at once, so that the page is never blank. */
  isPage?: boolean;
};

/**
 * Shows a skeleton after a short delay, so that it doesn't flicker when content loads fast. There is no delay
 * while another skeleton is visible, because the student has already been waiting.
 */
export const LoadingState = ({ children, isPage = false }: Props) => {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(() => isPage || visibleCount > 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), SKELETON_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => (isVisible ? countAsLoading() : undefined), [isVisible]);
  if (!isVisible) return null;
  return (
    <View accessible accessibilityRole="progressbar" aria-label={t('vtapp.kit.loading')} aria-busy>
      {children}
    </View>
  );
};
