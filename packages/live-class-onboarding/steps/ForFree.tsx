import { G, Path, Svg, type SvgProps } from 'react-native-svg';

/** Seven letters, two strokes of joy and a line below them. */
const shapes = [
  { d: 'M0 0H11V4.4H4.6V9.6H10V14H4.6V25H0z', at: 'translate(4 13) rotate(-7)' },
  {
    d: 'M7 0Q14 0 14 12.5T7 25T0 12.5T7 0zM7 4.4Q4.6 4.4 4.6 12.5T7 20.6T9.4 12.5T7 4.4z',
    at: 'translate(16.5 11) rotate(4)',
  },
  {
    d: 'M0 0H6.5Q12.5 0 12.5 7.2Q12.5 12 9 13.8L13.5 25H8.5L4.8 15H4.6V25H0zM4.6 4.4V10.6H6Q8 10.6 8 7.5T6 4.4z',
    at: 'translate(32.0 14) rotate(-4)',
  },
  { d: 'M0 0H11V4.4H4.6V9.6H10V14H4.6V25H0z', at: 'translate(52.0 12) rotate(-6)' },
  {
    d: 'M0 0H6.5Q12.5 0 12.5 7.2Q12.5 12 9 13.8L13.5 25H8.5L4.8 15H4.6V25H0zM4.6 4.4V10.6H6Q8 10.6 8 7.5T6 4.4z',
    at: 'translate(64.5 14) rotate(5)',
  },
  { d: 'M0 0H11V4.4H4.6V9.6H10V14H4.6V20.6H11V25H0z', at: 'translate(79.5 11) rotate(-3)' },
  { d: 'M0 0H11V4.4H4.6V9.6H10V14H4.6V20.6H11V25H0z', at: 'translate(92.0 13) rotate(4)' },
  { d: 'M0 2Q2.5 -1 4.4 1.5L3.4 24Q1.6 26 0 24z', at: 'translate(105.5 6) rotate(9)' },
  { d: 'M0 2Q2.5 -1 4.4 1.5L3.4 20Q1.6 22 0 20z', at: 'translate(111.5 12) rotate(16)' },
  { d: 'M3 50Q50 38 114 45Q64 44 22 55Q12 57 3 50z' },
];

/** "For free", as if written by hand. */
export const ForFree = ({ color, ...svg }: SvgProps) => (
  <Svg width={119} height={58} viewBox="0 0 119 58" fill="none" {...svg}>
    {shapes.map(({ d, at }, index) => (
      <G key={index} transform={at}>
        <Path d={d} fill={color} fillRule="evenodd" />
      </G>
    ))}
  </Svg>
);

export default ForFree;
