import { Svg, G, Path, type SvgProps } from 'react-native-svg';
import { shapes } from './logo-shapes';

type Piece = {
  shape: keyof typeof shapes;
  fill: string;
  x?: number;
  y?: number;
  scale?: number;
};

const blue = '#0068E0';
const orange = '#FF6600';
const navy = '#00005C';
const teal = '#00706B';
const sunlight = '#F2A900';
const violet = '#6A3FD0';
const coral = '#F2486B';
const white = '#FFFFFF';

/** A caller's properties are laid over the drawing's own. */
const logo = (name: string, frame: SvgProps, pieces: Piece[]) => {
  const Logo = (props: SvgProps) => (
    <Svg fill="none" accessibilityRole="image" accessibilityLabel={name} {...frame} {...props}>
      {pieces.map(({ shape, fill, x = 0, y = 0, scale = 1 }) => (
        <G key={shape} transform={`translate(${x} ${y}) scale(${scale})`}>
          <Path fill={fill} d={shapes[shape]} />
        </G>
      ))}
    </Svg>
  );
  Logo.displayName = name.replace(' ', '') + 'Logo';
  return Logo;
};

export const TalkvaneLogo = logo('Talkvane', { width: 120, height: 46 }, [
  { shape: 'bubble', fill: orange, y: 7.2, scale: 0.5 },
  { shape: 'talkvane', fill: blue, x: 36, y: 30.4, scale: 0.647 },
]);

export const TalkvaneLogoWhite = logo(
  'Talkvane',
  { width: 201, height: 76, viewBox: '0 0 201 76' },
  [
    { shape: 'bubble', fill: white, y: 11.6, scale: 0.84 },
    { shape: 'talkvane', fill: white, x: 60.5, y: 50.4, scale: 1.083 },
  ],
);

export const TalkvaneJuniorLogo = logo('Talkvane Junior', { width: 75, height: 30 }, [
  { shape: 'bubble', fill: orange, y: 4, scale: 0.35 },
  { shape: 'talkvane', fill: blue, x: 25, y: 15.4, scale: 0.385 },
  { shape: 'junior', fill: orange, x: 25, y: 25.4, scale: 0.3 },
]);

export const TalkvaneBusinessLogo = logo(
  'Talkvane Business',
  { width: 150, height: 58, viewBox: '0 0 150 58' },
  [
    { shape: 'bubble', fill: orange, y: 9, scale: 0.62 },
    { shape: 'talkvane', fill: blue, x: 46, y: 30, scale: 0.803 },
    { shape: 'business', fill: blue, x: 46.6, y: 48, scale: 0.46 },
  ],
);

export const BrisolaLogo = logo('Brisola', { width: 80, height: 30, viewBox: '0 0 79 30' }, [
  { shape: 'sun', fill: sunlight, y: 3.4, scale: 0.37 },
  { shape: 'brisola', fill: teal, x: 27, y: 20.6, scale: 0.532 },
]);

export const BrisolaBusinessLogo = logo(
  'Brisola Business',
  { width: 140, height: 54, viewBox: '0 0 140 54' },
  [
    { shape: 'sun', fill: sunlight, y: 7.6, scale: 0.6 },
    { shape: 'brisola', fill: teal, x: 44, y: 28, scale: 0.845 },
    { shape: 'business', fill: teal, x: 44.6, y: 45.5, scale: 0.44 },
  ],
);

export const QuorvikLogo = logo('Quorvik', { width: 80, height: 30, viewBox: '0 0 80 30' }, [
  { shape: 'ring', fill: violet, y: 3.4, scale: 0.37 },
  { shape: 'tail', fill: coral, y: 3.4, scale: 0.37 },
  { shape: 'quorvik', fill: violet, x: 27, y: 20.6, scale: 0.4625 },
]);

export const QuorvikBusinessLogo = logo(
  'Quorvik Business',
  { width: 105, height: 40, viewBox: '0 0 270 92' },
  [
    { shape: 'ring', fill: violet, x: 2, y: 13, scale: 1.05 },
    { shape: 'tail', fill: coral, x: 2, y: 13, scale: 1.05 },
    { shape: 'quorvik', fill: violet, x: 82, y: 50, scale: 1.62 },
    { shape: 'business', fill: violet, x: 83, y: 82, scale: 0.9 },
  ],
);

export const VeltranoLogo = logo('Veltrano', { width: 214, height: 35 }, [
  { shape: 'sailLeft', fill: navy },
  { shape: 'sailRight', fill: blue },
  { shape: 'veltrano', fill: navy, x: 42, y: 27, scale: 1.3 },
]);
