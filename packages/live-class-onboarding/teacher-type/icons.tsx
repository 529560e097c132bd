import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const BLUE = '#0078FF';
const ORANGE = '#FF6600';

const Canvas = (props: SvgProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" {...props} />
);
const line = {
  stroke: BLUE,
  strokeWidth: 2.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const NativeTeacherIcon = (props: SvgProps) => (
  <Canvas {...props}>
    <Path d="M14 6H34Q42 6 42 14V27Q42 35 34 35H24L15 43V35H14Q6 35 6 27V14Q6 6 14 6z" {...line} />
    <Path d="M17 28L24 12L31 28M19.5 23H28.5" {...line} stroke={ORANGE} />
  </Canvas>
);

/** English and another language, which smiles. */
export const BilingualTeacherIcon = (props: SvgProps) => (
  <Canvas {...props}>
    <Path d="M9 4H23Q29 4 29 10V20Q29 26 23 26H15L8 32V26Q3 25 3 20V10Q3 4 9 4z" {...line} />
    <Path d="M10.5 21L16 9L21.5 21M12.5 17H19.5" {...line} stroke={ORANGE} />
    <Path d="M34 17H39Q45 17 45 23V33Q45 38 41 39V45L34 39H25Q19 39 19 33V31" {...line} />
    <Path d="M33 28V30Q33 33.5 36.5 33.5T40 30V28M34.5 23.2V23.2M38.5 23.2V23.2" {...line} />
  </Canvas>
);

/** A teacher before the board, of whom nothing is known yet. */
export const NullTeacherIcon = (props: SvgProps) => (
  <Canvas {...props}>
    <Path d="M18 8H42V32H28" {...line} />
    <Rect x={32} y={27} width={6} height={4} rx={1} fill={BLUE} />
    <Circle cx={15} cy={21} r={6} {...line} />
    <Path d="M4 42Q4 31 15 31T26 42z" {...line} />
  </Canvas>
);
