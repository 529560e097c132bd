import type { ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { ThemeProvider, VtDefaultTheme, type PaperTheme } from '@talkvane/themes';
import { PaperIcon } from '../icons/PaperIcon';

const paperSettings = {
  icon: (props: { name: unknown; color?: string; size: number }) => (
    <PaperIcon {...props} name={String(props.name)} />
  ),
};

type ComponentsProviderProps = { theme?: PaperTheme; children: ReactNode };

/**
 * Mount once around all components of this package. Provides React Native Paper's theme, the styled theme,
 * the icons, and the host for portals. The themes are outside the host, so that they also apply in portals.
 */
export const ComponentsProvider = ({
  theme = VtDefaultTheme,
  children,
}: ComponentsProviderProps) => (
  <ThemeProvider theme={theme}>
    <PaperProvider theme={theme} settings={paperSettings}>
      {children}
    </PaperProvider>
  </ThemeProvider>
);
