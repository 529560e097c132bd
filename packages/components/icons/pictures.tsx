import type { ReactNode } from 'react';
import { Circle, Path, Svg } from 'react-native-svg';
import { usePaperTheme } from '@talkvane/themes';
import { outlines } from './icon-shapes';

type Fill = { fill?: string };

type DrawingProps = {
  width: number;
  height: number;
  /** The original size of the drawing, if it can be shown at another size. */
  viewBox?: string;
  children: ReactNode;
};

const Drawing = ({ width, height, viewBox = `0 0 ${width} ${height}`, children }: DrawingProps) => (
  <Svg width={width} height={height} viewBox={viewBox} fill="none">
    {children}
  </Svg>
);

const picture = (outline: keyof typeof outlines, width: number, height: number) => {
  const Picture = ({ fill }: Fill) => (
    <Drawing width={width} height={height}>
      <Path fill={fill} d={outlines[outline]} />
    </Drawing>
  );
  return Picture;
};

export const BicycleIcon = picture('bicycle', 31, 19);
export const CarIcon = picture('car', 31, 21);
export const CrownIcon = picture('crown', 26, 20);
export const MedalIcon = picture('medal', 16, 15);

const discPicture = (outline: keyof typeof outlines, detail?: keyof typeof outlines) => {
  const DiscPicture = ({ fill }: Fill) => (
    <Drawing width={42} height={42}>
      <Circle fill={fill} cx={21} cy={21} r={21} />
      <Path fill="#FFFFFF" d={outlines[outline]} />
      {detail && <Path fill={fill} d={outlines[detail]} />}
    </Drawing>
  );
  return DiscPicture;
};

export const LessonIcon = discPicture('lesson', 'lessonDetail');
export const LiveIcon = discPicture('live');
export const PracticeIcon = discPicture('practice');
export const PrivateIcon = discPicture('private');

export const CheckIcon = ({ fill, width = 25 }: Fill & { width?: number }) => {
  const { colors } = usePaperTheme();
  return (
    <Drawing width={width} height={19} viewBox="0 0 25 19">
      <Path fill={fill || colors.background} d={outlines.check} />
    </Drawing>
  );
};

const messagePicture = (outline: keyof typeof outlines, color: 'error' | 'warning') => {
  const MessagePicture = ({
    fill,
    width = 35,
    height = 35,
  }: Fill & { width?: number; height?: number }) => {
    const { colors } = usePaperTheme();
    return (
      <Drawing width={width} height={height} viewBox="0 0 35 35">
        <Path fill={fill ?? colors[color]} d={outlines[outline]} />
      </Drawing>
    );
  };
  return MessagePicture;
};

export const NoConnectionIcon = messagePicture('noConnection', 'error');
export const ToolsIcon = messagePicture('tools', 'warning');
