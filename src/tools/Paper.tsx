import { corner, useStyledTheme } from '@talkvane/themes';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The sheet that a tool's text is typed on. Its frame shows that the keyboard is on it. */
export const Paper = ({ style, children }: Props) => {
  const { color } = useStyledTheme();
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.paper, { borderColor: hasFocus ? color.primary : color.frame }, style]}
    >
      {children}
    </View>
  );
};

/** For the field on the sheet, which would draw a frame of its own in browsers. */
export const fieldOnPaper = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const styles = StyleSheet.create({
  paper: {
    borderWidth: 1,
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
});
