import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';

const PATIENCE_MS = 200;

/** How many are seen now. */
let seen = 0;

/** For what is seen while students wait; returns what ends it. */
export const countAsLoading = () => {
  seen += 1;
  return () => {
    seen -= 1;
  };
};

type Props = {
  children: ReactNode;
  /** Stands for a whole page, which would be white without it. */
  isPage?: boolean;
};

/**
 * A skeleton in the shape of what comes; what comes at once never flickers. One that takes over from
 * another, as the page's answers do from its code, shows at once: the student has waited already.
 */
export const LoadingState = ({ children, isPage = false }: Props) => {
  const { t } = useTranslation();
  const [isLate, setIsLate] = useState(() => isPage || seen > 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => (isLate ? countAsLoading() : undefined), [isLate]);
  if (!isLate) return null;
  return (
    <View accessible accessibilityRole="progressbar" aria-label={t('vtapp.kit.loading')} aria-busy>
      {children}
    </View>
  );
};
