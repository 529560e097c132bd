import type { StyledTheme } from './theme';

declare module 'styled-components/native/dist/models/ThemeProvider' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- merging needs an interface
  export interface DefaultTheme extends StyledTheme {}
}

export { css, default as styled } from 'styled-components/native';
