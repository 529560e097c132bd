import { View, type ViewProps } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { useColors } from './palette';

type ThemedContainerProps = ViewProps & { safeArea?: boolean; edges?: readonly Edge[] };

const besidesTop: readonly Edge[] = ['right', 'bottom', 'left'];

export const ThemedContainer = ({
  safeArea = false,
  edges = besidesTop,
  style,
  ...rest
}: ThemedContainerProps) => {
  const ground = { flex: 1, backgroundColor: useColors().background };
  return safeArea ? (
    <SafeAreaView {...rest} edges={edges} style={[ground, style]} />
  ) : (
    <View {...rest} style={[ground, style]} />
  );
};
