import {
  ActivityIndicator,
  View,
  type ActivityIndicatorProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type ButtonSpinnerProps = Pick<ActivityIndicatorProps, 'size' | 'color'> & {
  style?: StyleProp<ViewStyle>;
};

/** The spinner inside a button. Hidden from screen readers, because the button itself is `aria-busy`. */
export const ButtonSpinner = ({ size = 18, color, style }: ButtonSpinnerProps) => (
  <View aria-hidden style={style}>
    <ActivityIndicator size={size} color={color} />
  </View>
);
