import type { ReactNode } from 'react';
import { Circle, Path, Svg } from 'react-native-svg';
import { usePaperTheme } from '@talkvane/themes';
import { iconShapes } from './icon-shapes';

type Fill = { fill?: string };

type DrawingProps = {
  width: number;
  height: number;
  /**
   * The size for which the paths were drawn, such as "0 0 25 19". Only needed if `width` or `height` can
   * differ from it.
   */
  viewBox?: string;
  children: ReactNode;
};

const Drawing = ({ width, height, viewBox = `0 0 ${width} ${height}`, children }: DrawingProps) => (
  <Svg width={width} height={height} viewBox={viewBox} fill="none">
    {children}
  </Svg>
);

const icon = (shape: keyof typeof iconShapes, width: number, height: number) => {
  const PlainIcon = ({ fill }: Fill) => (
    <Drawing width={width} height={height}>
      <Path fill={fill} d={iconShapes[shape]} />
    </Drawing>
  );
  return PlainIcon;
};

export const BicycleIcon = icon('bicycle', 31, 19);
export const CarIcon = icon('car', 31, 21);
export const CrownIcon = icon('crown', 26, 20);
export const MedalIcon = icon('medal', 16, 15);

const discIcon = (shape: keyof typeof iconShapes, detail?: keyof typeof iconShapes) => {
  const DiscIcon = ({ fill }: Fill) => (
    <Drawing width={42} height={42}>
      <Circle fill={fill} cx={21} cy={21} r={21} />
      <Path fill="#FFFFFF" d={iconShapes[shape]} />
      {detail && <Path fill={fill} d={iconShapes[detail]} />}
    </Drawing>
  );
  return DiscIcon;
};

export const LessonIcon = discIcon('lesson', 'lessonDetail');
export const LiveIcon = discIcon('live');
export const PracticeIcon = discIcon('practice');
export const PrivateIcon = discIcon('private');

export const CheckIcon = ({ fill, width = 25 }: Fill & { width?: number }) => {
  const { colors } = usePaperTheme();
  return (
    <Drawing width={width} height={19} viewBox="0 0 25 19">
      <Path fill={fill || colors.background} d={iconShapes.check} />
    </Drawing>
  );
};

const messageIcon = (shape: keyof typeof iconShapes, color: 'error' | 'warning') => {
  const MessageIcon = ({
    fill,
    width = 35,
    height = 35,
  }: Fill & { width?: number; height?: number }) => {
    const { colors } = usePaperTheme();
    return (
      <Drawing width={width} height={height} viewBox="0 0 35 35">
        <Path fill={fill ?? colors[color]} d={iconShapes[shape]} />
      </Drawing>
    );
  };
  return MessageIcon;
};

export const NoConnectionIcon = messageIcon('noConnection', 'error');
export const ToolsIcon = messageIcon('tools', 'warning');
