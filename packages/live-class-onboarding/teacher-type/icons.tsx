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
    <Rect x={7} y={7} width={34} height={34} rx={7} {...line} />
    <Path d="M15 18H33M24 13V18M30 18Q27 30 15 34M18 18Q21 30 33 34" {...line} />
  </Canvas>
);

export const BilingualTeacherIcon = (props: SvgProps) => (
  <Canvas {...props}>
    <Rect x={4} y={4} width={26} height={26} rx={6} {...line} />
    <Path d="M10 12.5H24M17 9V12.5M22 12.5Q19.5 21.5 10 25M12 12.5Q14.5 21.5 24 25" {...line} />
    <Path d="M34 18H38Q44 18 44 24V38Q44 44 38 44H24Q18 44 18 38V34" {...line} />
    <Path
      d="M26 39L31.5 24.5L37 39M28 34.5H35"
      stroke={ORANGE}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Canvas>
);

/** A teacher at a board, for students who haven't chosen a kind of teacher. */
export const NullTeacherIcon = (props: SvgProps) => (
  <Canvas {...props}>
    <Path d="M18 8H42V32H28" {...line} />
    <Rect x={32} y={27} width={6} height={4} rx={1} fill={BLUE} />
    <Circle cx={15} cy={21} r={6} {...line} />
    <Path d="M4 42Q4 31 15 31T26 42z" {...line} />
  </Canvas>
);
