import type { ComponentType } from 'react';
import type { GProps, PathProps, SvgProps } from 'react-native-svg';
import { unstable_createElement as createElement } from 'react-native-web';

const element =
  <Props extends object>(tag: string): ComponentType<Props> =>
  (props) =>
    createElement(tag, props);

/** Browsers render SVG natively, so the logo doesn't need `react-native-svg`. */
export const Svg = element<SvgProps>('svg');
export const G = element<GProps>('g');
export const Path = element<PathProps>('path');
