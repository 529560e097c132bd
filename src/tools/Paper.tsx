import { corner, space, useStyledTheme } from '@talkvane/themes';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The sheet that a tool's text is typed on. Its frame shows that the keyboard is on it. */
export const Paper = ({ children }: { children: ReactNode }) => {
  const { color } = useStyledTheme();
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.paper, { borderColor: hasFocus ? color.primary : color.frame }]}
    >
      {children}
    </View>
  );
};

/** For the field on the sheet, which would draw a frame of its own in browsers. */
export const fieldOnPaper = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const styles = StyleSheet.create({
  paper: {
    flex: 1,
    marginTop: space.s,
    marginHorizontal: space.m,
    borderWidth: 1,
    borderRadius: corner.card,
    overflow: 'hidden',
  },
});
