import { View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

type Piece = ['dot' | 'ring' | 'triangle', x: number, y: number, size: number, color: string];

const shape = ([kind, x, y, size, color]: Piece, index: number) => {
  if (kind === 'dot') return <Circle key={index} cx={x} cy={y} r={size} fill={color} />;
  if (kind === 'ring') {
    return <Circle key={index} cx={x} cy={y} r={size} stroke={color} strokeWidth={2} />;
  }
  const turn = `rotate(${(index * 47) % 120} ${x} ${y})`;
  const corners = `M${x} ${y - size}l${size} ${size * 1.7}h${-2 * size}z`;
  return <Path key={index} d={corners} fill={color} transform={turn} />;
};

type ConfettiConfig = {
  width: number;
  height: number;
  pieces: Piece[];
  /** SVG path of a curled paper streamer. */
  streamer: string;
  color: string;
};

const confetti = ({ width, height, pieces, streamer, color }: ConfettiConfig) => {
  const Confetti = () => (
    <View aria-hidden style={{ width, height, maxWidth: '100%', flexShrink: 1 }}>
      <Svg width="100%" height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
        {pieces.map(shape)}
        <Path d={streamer} stroke={color} strokeWidth={4} strokeLinecap="round" />
      </Svg>
    </View>
  );
  return Confetti;
};

export const LeftDesktopConfetti = confetti({
  width: 161,
  height: 240,
  pieces: [
    ['triangle', 30, 28, 7, '#0078FF'],
    ['dot', 84, 16, 5, '#FF6600'],
    ['ring', 132, 40, 7, '#2FD665'],
    ['triangle', 108, 78, 6, '#FF0000'],
    ['dot', 22, 84, 4, '#33E2DA'],
    ['ring', 60, 62, 5, '#0078FF'],
    ['dot', 146, 104, 5, '#00DBD1'],
    ['triangle', 16, 136, 6, '#2FD665'],
    ['dot', 118, 148, 4, '#0078FF'],
    ['triangle', 140, 190, 7, '#FF6600'],
    ['ring', 36, 196, 7, '#FF0000'],
    ['dot', 90, 222, 5, '#2FD665'],
    ['triangle', 60, 226, 5, '#00DBD1'],
  ],
  streamer: 'M44 106c18-10 30 4 18 14s-14 22 4 22 26 6 14 18-8 18 8 20',
  color: '#FF6600',
});

export const RightDesktopConfetti = confetti({
  width: 161,
  height: 240,
  pieces: [
    ['dot', 24, 22, 5, '#E6243F'],
    ['triangle', 70, 30, 7, '#33CC00'],
    ['ring', 124, 18, 6, '#0078FF'],
    ['dot', 146, 70, 5, '#00DBD1'],
    ['triangle', 26, 78, 6, '#0078FF'],
    ['ring', 18, 128, 7, '#00DBD1'],
    ['dot', 56, 104, 4, '#FF2846'],
    ['triangle', 142, 130, 7, '#E6243F'],
    ['dot', 34, 176, 5, '#33CC00'],
    ['ring', 130, 182, 6, '#33CC00'],
    ['triangle', 62, 214, 6, '#00DBD1'],
    ['dot', 112, 224, 5, '#0078FF'],
  ],
  streamer: 'M112 62c-20-4-26 12-12 18s18 18 2 22-22 12-8 20 12 20-4 24',
  color: '#0078FF',
});

export const LeftMobileConfetti = confetti({
  width: 333,
  height: 80,
  pieces: [
    ['triangle', 14, 22, 6, '#0078FF'],
    ['dot', 46, 54, 4, '#FF6600'],
    ['ring', 78, 18, 5, '#2FD665'],
    ['triangle', 104, 58, 6, '#FF0000'],
    ['dot', 134, 26, 4, '#33E2DA'],
    ['dot', 216, 22, 4, '#0078FF'],
    ['triangle', 240, 56, 6, '#2FD665'],
    ['ring', 270, 24, 6, '#FF6600'],
    ['dot', 296, 58, 4, '#FF0000'],
    ['triangle', 320, 28, 5, '#00DBD1'],
  ],
  streamer: 'M152 60c4-16 16-14 16-2s12 12 14-4 12-14 16 0',
  color: '#33E2DA',
});

export const RightMobileConfetti = confetti({
  width: 285,
  height: 80,
  pieces: [
    ['dot', 12, 50, 4, '#E6243F'],
    ['triangle', 38, 22, 6, '#33CC00'],
    ['ring', 66, 56, 5, '#0078FF'],
    ['dot', 92, 20, 4, '#00DBD1'],
    ['triangle', 186, 52, 6, '#FF2846'],
    ['dot', 206, 18, 4, '#33CC00'],
    ['ring', 236, 50, 6, '#00DBD1'],
    ['triangle', 266, 24, 6, '#0078FF'],
  ],
  streamer: 'M112 34c12-12 20 0 12 10s4 18 14 6 18-6 14 8',
  color: '#E6243F',
});
