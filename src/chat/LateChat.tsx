import { LoadingState } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { ActivityIndicator } from 'react-native';
import { Colors, ThemedContainer } from '../ui';

/** The chat's own ground while its code is on the way; what a talk looks like comes with it. */
export const LateChat = () => (
  <ThemedContainer style={{ backgroundColor: Colors.primaryLight2 }}>
    <LoadingState>
      <ActivityIndicator color={Colors.primary} style={{ margin: space.xl }} />
    </LoadingState>
  </ThemedContainer>
);
