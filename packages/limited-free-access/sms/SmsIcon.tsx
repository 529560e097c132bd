import { Circle, Path, Svg } from 'react-native-svg';
import { useStyledTheme } from '@talkvane/themes';

export const SmsIcon = () => {
  const { color } = useStyledTheme();
  return (
    <Svg width={32} height={32} viewBox="0 0 24 24" fill={color.primary}>
      <Path d="M12 2.8c5.6 0 10 3.6 10 8.2s-4.4 8.2-10 8.2c-1.4 0-2.7-.2-3.9-.6L3 21.2l1.2-4.6C2.8 15 2 13.1 2 11c0-4.6 4.4-8.2 10-8.2z" />
      {[7.6, 12, 16.4].map((x) => (
        <Circle key={x} cx={x} cy={11} r={1.3} fill={color.white} />
      ))}
    </Svg>
  );
};
