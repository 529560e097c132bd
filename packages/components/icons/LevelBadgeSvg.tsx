import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

const earned = {
  rim: ['#FFE38A', '#F7B32B', '#D98412'],
  ring: ['#FFE9A8', '#E8971C'],
  face: '#0068E0',
  shade: '#005BC6',
  laurel: '#8CC4FF',
};
const notEarned: typeof earned = {
  rim: ['#E3EEFC', '#BCD3F0', '#98B6DC'],
  ring: ['#F2F7FE', '#A9C4E6'],
  face: '#6B90C4',
  shade: '#6083B6',
  laurel: '#BCD3F0',
};

type LevelBadgeSvgProps = { size?: number; blocked?: boolean };

/** The medal of a level, without the number on it. */
export const LevelBadgeSvg = ({ size = 125, blocked }: LevelBadgeSvgProps) => {
  // Each medal needs its own ids for its gradients. Otherwise, all medals would lose their colors when the
  // first one is hidden.
  const id = useId();
  const { rim, ring, face, shade, laurel } = blocked ? notEarned : earned;
  return (
    <Svg width={size} height={size} viewBox="0 0 125 124" fill="none">
      <Defs>
        <LinearGradient
          id={`${id}Rim`}
          x1="18"
          y1="6"
          x2="107"
          y2="118"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor={rim[0]} />
          <Stop offset="0.5" stopColor={rim[1]} />
          <Stop offset="1" stopColor={rim[2]} />
        </LinearGradient>
        <LinearGradient
          id={`${id}Ring`}
          x1="107"
          y1="118"
          x2="18"
          y2="6"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor={ring[0]} />
          <Stop offset="1" stopColor={ring[1]} />
        </LinearGradient>
      </Defs>
      <Path
        fill={`url(#${id}Rim)`}
        d="M62.5 8.8A8.6 8.6 0 0 1 78.9 11.4A8.6 8.6 0 0 1 93.8 19A8.6 8.6 0 0 1 105.5 30.7A8.6 8.6 0 0 1 113.1 45.6A8.6 8.6 0 0 1 115.7 62A8.6 8.6 0 0 1 113.1 78.4A8.6 8.6 0 0 1 105.5 93.3A8.6 8.6 0 0 1 93.8 105A8.6 8.6 0 0 1 78.9 112.6A8.6 8.6 0 0 1 62.5 115.2A8.6 8.6 0 0 1 46.1 112.6A8.6 8.6 0 0 1 31.2 105A8.6 8.6 0 0 1 19.5 93.3A8.6 8.6 0 0 1 11.9 78.4A8.6 8.6 0 0 1 9.3 62A8.6 8.6 0 0 1 11.9 45.6A8.6 8.6 0 0 1 19.5 30.7A8.6 8.6 0 0 1 31.2 19A8.6 8.6 0 0 1 46.1 11.4A8.6 8.6 0 0 1 62.5 8.8z"
      />
      <Circle cx="62.5" cy="62" r="49.5" fill={`url(#${id}Ring)`} />
      <Circle cx="62.5" cy="62" r="45" fill={face} />
      <Path fill={shade} d="M62.5 17a45 45 0 0 1 0 90z" />
      <Path
        fill={laurel}
        d="M76.7 97.2Q79.9 101.5 84.9 98.2Q80.9 93.8 76.7 97.2zM48.3 97.2Q44.1 93.8 40.1 98.2Q45.1 101.5 48.3 97.2zM86.4 91.5Q90.7 94.7 94.5 90.1Q89.3 87 86.4 91.5zM38.6 91.5Q35.7 87 30.5 90.1Q34.3 94.7 38.6 91.5zM94 83.2Q99.1 85 101.3 79.5Q95.5 78.1 94 83.2zM31 83.2Q29.5 78.1 23.7 79.5Q25.9 85 31 83.2zM98.8 73.1Q104.2 73.3 104.7 67.4Q98.7 67.7 98.8 73.1zM26.2 73.1Q26.3 67.7 20.3 67.4Q20.8 73.3 26.2 73.1zM100.5 62Q105.7 60.6 104.4 54.8Q98.8 56.9 100.5 62zM24.5 62Q26.2 56.9 20.6 54.8Q19.3 60.6 24.5 62zM98.8 50.9Q103.4 48.1 100.5 42.9Q95.8 46.5 98.8 50.9zM26.2 50.9Q29.2 46.5 24.5 42.9Q21.6 48.1 26.2 50.9zM94 40.8Q97.6 36.7 93.2 32.6Q89.8 37.4 94 40.8zM31 40.8Q35.2 37.4 31.8 32.6Q27.4 36.7 31 40.8z"
      />
      <Path
        fill="#FFFFFF"
        d="M62.5 20.8L63.9 24.1L67.4 24.4L64.7 26.7L65.6 30.2L62.5 28.3L59.4 30.2L60.3 26.7L57.6 24.4L61.1 24.1zM50 26.1L50.9 28.3L53.2 28.4L51.5 30L52 32.3L50 31L48 32.3L48.5 30L46.8 28.4L49.1 28.3zM75 26.1L75.9 28.3L78.2 28.4L76.5 30L77 32.3L75 31L73 32.3L73.5 30L71.8 28.4L74.1 28.3zM25 16Q25 22 31 22Q25 22 25 28Q25 22 19 22Q25 22 25 16zM101 94.5Q101 99 105.5 99Q101 99 101 103.5Q101 99 96.5 99Q101 99 101 94.5z"
      />
    </Svg>
  );
};
