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
 * Provides the themes, the icons and the host for portals. Mount it once around all components of this
 * package.
 */
export const ComponentsProvider = ({
  theme = VtDefaultTheme,
  children,
}: ComponentsProviderProps) => (
  // `ThemeProvider` is outside `PaperProvider`, because `PaperProvider` renders the content of portals. That
  // content needs the theme too.
  <ThemeProvider theme={theme}>
    <PaperProvider theme={theme} settings={paperSettings}>
      {children}
    </PaperProvider>
  </ThemeProvider>
);
