import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useColors } from './palette';

/**
 * Shows the status bar's icons in white, for a screen with a colored top. Only applies while the screen is
 * focused.
 */
export const LightStatusBar = () => {
  const { barStyle } = useColors();
  return useIsFocused() && <StatusBar barStyle={barStyle} />;
};
