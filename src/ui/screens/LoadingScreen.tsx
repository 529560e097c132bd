import { ActivityIndicator } from 'react-native-paper';
import { loadingScreenStyles } from '../look/styles';
import { ThemedContainer } from '../look/ThemedContainer';

export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator aria-label="Talkvane" size="large" animating />
  </ThemedContainer>
);
