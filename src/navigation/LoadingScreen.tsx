import { ActivityIndicator } from 'react-native-paper';
import { loadingScreenStyles, ThemedContainer } from '../ui';

export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles}>
    <ActivityIndicator size="large" animating />
  </ThemedContainer>
);
