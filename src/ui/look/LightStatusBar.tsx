import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useColors } from './palette';

/** A light status bar for a screen with a colored top, while the screen is focused. */
export const LightStatusBar = () => {
  const { barStyle } = useColors();
  return useIsFocused() && <StatusBar barStyle={barStyle} />;
};
