const gray = '#444444';

/** The player's default palette. The host app can override any color. */
export const Colors = {
  primary: '#0084FF',
  primaryLight: '#edf6ff',
  primaryDark: '#0055cb',
  primaryAccent: '#1fc4cc',
  primaryOpacity: '#4dA9FF',
  secondary: '#25CAD3',
  secondaryLight: '#ff983f',
  secondaryDark: '#c43300',
  vtAppSecondary: '#F60',
  background: '#ffffff',
  surface: '#f4f3f4',
  gray,
  grayLight: '#eeeeee',
  grayDark: gray,
  silverGray: '#666666',
  lightSilverGray: '#999999',
  /** Lighter than `gray`, despite its name. */
  darkGray: '#d1d1d1',
  error: '#FF0000',
  separatorOnBackground: 'rgba(0,0,0,0.1)',
  borderColor: '#dcdcdc',
  offWhite: '#f0f0f0',
  onPrimary: '#ffffff',
  onPrimaryGrayedOut: 'rgba(255,255,255,0.6)',
  onPrimaryOpacity: 'rgb(233,238,255)',
  onSecondary: '#ffffff',
  onSecondaryGrayedOut: 'rgba(255,255,255,0.6)',
  onBackground: '#000000',
  onBackgroundGrayedOut: 'rgba(0,0,0,0.5)',
  onSurface: '#000000',
  onSurfaceGrayedOut: 'rgba(0,0,0,0.5)',
  onError: '#ffffff',
  onSuccess: '#ffffff',
  primaryAquaBlue: '#00dbd1',
  secondaryPacificBlueDark: '#00005c',
  transparent: 'transparent',
  success: '#33CC00',
};

export type ColorsType = Record<keyof typeof Colors, string>;
export type ColorName = keyof ColorsType;
