import { Circle, Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

type LevelBadgeSvgProps = { size?: number };

/** The medal alone; `LevelBadge` writes the number on it. */
export const LevelBadgeSvg = ({ size = 125 }: LevelBadgeSvgProps) => (
  <Svg width={size} height={size} viewBox="0 0 125 124" fill="none">
    <Defs>
      <LinearGradient id="badgeRim" x1="18" y1="6" x2="107" y2="118" gradientUnits="userSpaceOnUse">
        <Stop offset="0" stopColor="#FFE38A" />
        <Stop offset="0.5" stopColor="#F7B32B" />
        <Stop offset="1" stopColor="#D98412" />
      </LinearGradient>
      <LinearGradient
        id="badgeRing"
        x1="107"
        y1="118"
        x2="18"
        y2="6"
        gradientUnits="userSpaceOnUse"
      >
        <Stop offset="0" stopColor="#FFE9A8" />
        <Stop offset="1" stopColor="#E8971C" />
      </LinearGradient>
    </Defs>
    <Path
      fill="url(#badgeRim)"
      d="M62.5 4.5A9.3 9.3 0 0 1 80.3 7.3A9.3 9.3 0 0 1 96.3 15.5A9.3 9.3 0 0 1 109 28.2A9.3 9.3 0 0 1 117.2 44.2A9.3 9.3 0 0 1 120 62A9.3 9.3 0 0 1 117.2 79.8A9.3 9.3 0 0 1 109 95.8A9.3 9.3 0 0 1 96.3 108.5A9.3 9.3 0 0 1 80.3 116.7A9.3 9.3 0 0 1 62.5 119.5A9.3 9.3 0 0 1 44.7 116.7A9.3 9.3 0 0 1 28.7 108.5A9.3 9.3 0 0 1 16 95.8A9.3 9.3 0 0 1 7.8 79.8A9.3 9.3 0 0 1 5 62A9.3 9.3 0 0 1 7.8 44.2A9.3 9.3 0 0 1 16 28.2A9.3 9.3 0 0 1 28.7 15.5A9.3 9.3 0 0 1 44.7 7.3A9.3 9.3 0 0 1 62.5 4.5z"
    />
    <Circle cx="62.5" cy="62" r="51" fill="url(#badgeRing)" />
    <Circle cx="62.5" cy="62" r="46.5" fill="#0068E0" />
    <Path fill="#005BC6" d="M62.5 15.5a46.5 46.5 0 0 1 0 93z" />
    <Path
      fill="#8CC4FF"
      d="M77.3 98.6Q80.5 102.9 85.4 99.6Q81.4 95.2 77.3 98.6zM47.7 98.6Q43.6 95.2 39.6 99.6Q44.5 102.9 47.7 98.6zM87.4 92.7Q91.7 95.9 95.4 91.2Q90.3 88.2 87.4 92.7zM37.6 92.7Q34.7 88.2 29.6 91.2Q33.3 95.9 37.6 92.7zM95.2 84.1Q100.3 85.9 102.5 80.3Q96.7 78.9 95.2 84.1zM29.8 84.1Q28.3 78.9 22.5 80.3Q24.7 85.9 29.8 84.1zM100.3 73.5Q105.6 73.8 106.1 67.8Q100.2 68.2 100.3 73.5zM24.7 73.5Q24.8 68.2 18.9 67.8Q19.4 73.8 24.7 73.5zM102 62Q107.2 60.6 105.9 54.8Q100.3 56.9 102 62zM23 62Q24.7 56.9 19.1 54.8Q17.8 60.6 23 62zM100.3 50.5Q104.8 47.6 101.9 42.4Q97.2 46 100.3 50.5zM24.7 50.5Q27.8 46 23.1 42.4Q20.2 47.6 24.7 50.5zM95.2 39.9Q98.8 35.9 94.5 31.7Q91 36.6 95.2 39.9zM29.8 39.9Q34 36.6 30.5 31.7Q26.2 35.9 29.8 39.9z"
    />
    <Path
      fill="#FFFFFF"
      d="M62.5 19.3L63.9 22.6L67.4 22.9L64.7 25.2L65.6 28.7L62.5 26.8L59.4 28.7L60.3 25.2L57.6 22.9L61.1 22.6zM50 24.6L50.9 26.8L53.2 26.9L51.5 28.5L52 30.8L50 29.5L48 30.8L48.5 28.5L46.8 26.9L49.1 26.8zM75 24.6L75.9 26.8L78.2 26.9L76.5 28.5L77 30.8L75 29.5L73 30.8L73.5 28.5L71.8 26.9L74.1 26.8zM24 14Q24 20 30 20Q24 20 24 26Q24 20 18 20Q24 20 24 14zM103 94.5Q103 99 107.5 99Q103 99 103 103.5Q103 99 98.5 99Q103 99 103 94.5z"
    />
  </Svg>
);
