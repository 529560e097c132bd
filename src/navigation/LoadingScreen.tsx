import { ActivityIndicator } from 'react-native-paper';
import { loadingScreenStyles, ThemedContainer } from '../ui';

export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator size="large" animating />
  </ThemedContainer>
);
