import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { useColors } from './palette';

/** The status bar of a screen whose top is coloured, until a white one covers it. */
export const LightStatusBar = () => {
  const { barStyle } = useColors();
  return useIsFocused() && <StatusBar barStyle={barStyle} />;
};
