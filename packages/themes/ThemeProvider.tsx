import { createContext, useContext, type ReactNode } from 'react';
import { ThemeProvider as ToolkitThemeProvider } from 'react-native-paper';
import './page-style';
import { styledTheme as defaultStyledTheme, type StyledTheme, type ToolkitTheme } from './theme';

const StyledThemeContext = createContext(defaultStyledTheme);

type ThemeProviderProps = { theme: ToolkitTheme; styledTheme?: StyledTheme; children: ReactNode };

/** Puts both themes in force below it. */
export const ThemeProvider = ({
  theme,
  styledTheme = defaultStyledTheme,
  children,
}: ThemeProviderProps) => (
  <ToolkitThemeProvider theme={theme}>
    <StyledThemeContext.Provider value={styledTheme}>{children}</StyledThemeContext.Provider>
  </ToolkitThemeProvider>
);

export const useStyledTheme = () => useContext(StyledThemeContext);
