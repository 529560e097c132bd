import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';

const PATIENCE_MS = 200;

/** A skeleton in the shape of what comes; what comes at once never flickers. */
export const LoadingState = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <View accessible accessibilityRole="progressbar" aria-label={t('vtapp.kit.loading')} aria-busy>
      {children}
    </View>
  );
};
