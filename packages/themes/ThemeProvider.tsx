import { useContext, type ReactNode } from 'react';
import { ThemeProvider as ToolkitThemeProvider } from 'react-native-paper';
import { ThemeContext, ThemeProvider as StyledThemeProvider } from 'styled-components/native';
import { styledTheme as defaultStyledTheme, type StyledTheme, type ToolkitTheme } from './theme';

type ThemeProviderProps = { theme: ToolkitTheme; styledTheme?: StyledTheme; children: ReactNode };

/** Puts both themes in force below it. */
export const ThemeProvider = ({
  theme,
  styledTheme = defaultStyledTheme,
  children,
}: ThemeProviderProps) => (
  <ToolkitThemeProvider theme={theme}>
    <StyledThemeProvider theme={() => styledTheme}>{children}</StyledThemeProvider>
  </ToolkitThemeProvider>
);

export const useStyledTheme = (): StyledTheme =>
  (useContext(ThemeContext) as StyledTheme | undefined) ?? defaultStyledTheme;
