import { ActivityIndicator } from 'react-native-paper';
import { loadingScreenStyles } from '../styles';
import { ThemedContainer } from '../ThemedContainer';

export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator aria-label="Talkvane" size="large" animating />
  </ThemedContainer>
);
