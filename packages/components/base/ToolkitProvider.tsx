import type { ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { ThemeProvider, VtDefaultTheme, type ToolkitTheme } from '@talkvane/themes';
import { ToolkitIcon } from '../icons/ToolkitIcon';

const settings = {
  icon: (props: { name: unknown; color?: string; size: number }) => (
    <ToolkitIcon {...props} name={String(props.name)} />
  ),
};

type ToolkitProviderProps = { theme?: ToolkitTheme; children: ReactNode };

/**
 * What every app and page around the kit's widgets mounts once: both themes, our icons and the
 * host of what is drawn above the page. The themes stand outside, so that they reach up there too.
 */
export const ToolkitProvider = ({ theme = VtDefaultTheme, children }: ToolkitProviderProps) => (
  <ThemeProvider theme={theme}>
    <PaperProvider theme={theme} settings={settings}>
      {children}
    </PaperProvider>
  </ThemeProvider>
);
