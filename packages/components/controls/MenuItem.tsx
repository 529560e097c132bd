import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { rgba, useToolkitTheme } from '@talkvane/themes';
import { BodyText } from '../base/BodyText';
import { useSpoken } from '../base/spoken';

type MenuItemProps = { title: string; titleStyle?: StyleProp<TextStyle>; onPress: () => void };

/** A choice of a menu, in as many lines as it takes. The toolkit's own have one, and cut off the rest. */
export const MenuItem = ({ title, titleStyle, onPress }: MenuItemProps) => {
  const { colors } = useToolkitTheme();
  const spoken = useSpoken(title);
  return (
    <TouchableRipple {...spoken} accessibilityRole="menuitem" onPress={onPress} style={styles.item}>
      <BodyText
        selectable={false}
        maxFontSizeMultiplier={1.5}
        color={rgba(colors.text, 0.87)}
        style={titleStyle}
      >
        {title}
      </BodyText>
    </TouchableRipple>
  );
};

const styles = StyleSheet.create({
  item: {
    minWidth: 128,
    maxWidth: 280,
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
});
