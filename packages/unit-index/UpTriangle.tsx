import { View, type ColorValue, type ViewStyle } from 'react-native';

type Props = { size: number; color: ColorValue; style?: ViewStyle };

/** Triangle at the middle of the bottom edge, made from the bottom border of an empty box. */
export const UpTriangle = ({ size, color, style }: Props) => (
  <View
    style={[
      {
        position: 'absolute',
        bottom: 0,
        left: '50%',
        marginLeft: -size,
        width: 0,
        height: 0,
        borderWidth: size,
        borderTopWidth: 0,
        borderColor: 'transparent',
        borderBottomColor: color,
      },
      style,
    ]}
  />
);
