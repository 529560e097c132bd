import { createContext, useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { useColors } from './palette';

type ThemedContainerProps = ViewProps & { safeArea?: boolean; edges?: readonly Edge[] };

/** True inside the tabs, because the tab bar already covers the bottom safe area. */
export const AboveTabBar = createContext(false);

const edgesExceptTop: readonly Edge[] = ['right', 'bottom', 'left'];

export const ThemedContainer = ({
  safeArea = false,
  edges = edgesExceptTop,
  style,
  ...rest
}: ThemedContainerProps) => {
  const isAboveTabBar = useContext(AboveTabBar);
  const background = { flex: 1, backgroundColor: useColors().background };
  return safeArea ? (
    <SafeAreaView
      {...rest}
      edges={isAboveTabBar ? edges.filter((edge) => edge !== 'bottom') : edges}
      style={[background, style]}
    />
  ) : (
    <View {...rest} style={[background, style]} />
  );
};
