import type { SvgProps } from 'react-native-svg';
import { G, Path, Svg } from './vector';

type Piece = {
  d: string;
  fill: string;
  x?: number;
  y?: number;
  scale?: number;
};

/** Creates a logo component. Its props override the defaults in `frame`. */
export const logo = (name: string, frame: SvgProps, pieces: Piece[]) => {
  const Logo = (props: SvgProps) => (
    <Svg fill="none" accessibilityRole="image" accessibilityLabel={name} {...frame} {...props}>
      {pieces.map(({ d, fill, x = 0, y = 0, scale = 1 }) => (
        <G key={d} transform={`translate(${x} ${y}) scale(${scale})`}>
          <Path fill={fill} d={d} />
        </G>
      ))}
    </Svg>
  );
  Logo.displayName = name.replace(' ', '') + 'Logo';
  return Logo;
};
