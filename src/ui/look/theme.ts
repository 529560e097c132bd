import { VtDefaultTheme } from '@talkvane/themes';
import { Platform } from 'react-native';

export const theme = { ...VtDefaultTheme, roundness: Platform.OS === 'ios' ? 14 : 4 };
