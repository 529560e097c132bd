import base from 'styled-components/native';
import type { StyledTheme } from './theme';
import { useStyledTheme } from './ThemeProvider';

declare module 'styled-components/native/dist/models/ThemeProvider' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- merging needs an interface
  export interface DefaultTheme extends StyledTheme {}
}

const useThemeProp = () => ({ theme: useStyledTheme() });

const withTheme = <Template>(template: Template): Template =>
  (template as { attrs: (read: typeof useThemeProp) => Template }).attrs(useThemeProp);

/**
 * `styled-components` with the theme from the app's own `ThemeProvider`. With the library's provider, every
 * page would have to load the library.
 */
export const styled = new Proxy(base, {
  apply: (make, _, [element]: Parameters<typeof base>) => withTheme(make(element)),
  get: (make, name: keyof typeof base) => withTheme(make[name]),
});

export { css } from 'styled-components/native';
