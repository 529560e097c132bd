import { usePaperTheme } from '@talkvane/themes';
import { ActivityIndicator } from 'react-native';
import { loadingScreenStyles } from '../look/styles';
import { ThemedContainer } from '../look/ThemedContainer';

/** React Native for Web animates this spinner in CSS, so that it keeps turning while JavaScript is busy. */
export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator aria-label="Talkvane" size={48} color={usePaperTheme().colors.primary} />
  </ThemedContainer>
);
