import { usePaperTheme } from '@talkvane/themes';
import { ActivityIndicator } from 'react-native';
import { loadingScreenStyles } from '../look/styles';
import { ThemedContainer } from '../look/ThemedContainer';

/**
 * A loading screen whose spinner keeps turning while JavaScript is busy, because React Native for Web
 * animates it in CSS.
 */
export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator aria-label="Talkvane" size={48} color={usePaperTheme().colors.primary} />
  </ThemedContainer>
);
