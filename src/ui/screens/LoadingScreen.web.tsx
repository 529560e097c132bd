import { useToolkitTheme } from '@talkvane/themes';
import { ActivityIndicator } from 'react-native';
import { loadingScreenStyles } from '../look/styles';
import { ThemedContainer } from '../look/ThemedContainer';

/** The browser turns this spinner by itself, while the app has its hands full. */
export const LoadingScreen = () => (
  <ThemedContainer style={loadingScreenStyles.container}>
    <ActivityIndicator aria-label="Talkvane" size={48} color={useToolkitTheme().colors.primary} />
  </ThemedContainer>
);
