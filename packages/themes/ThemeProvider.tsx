import { createContext, useContext, type ReactNode } from 'react';
import { ThemeProvider as PaperThemeProvider } from 'react-native-paper';
import './page-style';
import { styledTheme as defaultStyledTheme, type PaperTheme, type StyledTheme } from './theme';

const StyledThemeContext = createContext(defaultStyledTheme);

type ThemeProviderProps = { theme: PaperTheme; styledTheme?: StyledTheme; children: ReactNode };

/** Provides React Native Paper's theme, and the theme that `useStyledTheme` returns. */
export const ThemeProvider = ({
  theme,
  styledTheme = defaultStyledTheme,
  children,
}: ThemeProviderProps) => (
  <PaperThemeProvider theme={theme}>
    <StyledThemeContext.Provider value={styledTheme}>{children}</StyledThemeContext.Provider>
  </PaperThemeProvider>
);

export const useStyledTheme = () => useContext(StyledThemeContext);
