import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { rgba, usePaperTheme } from '@talkvane/themes';
import { BodyText } from '../base/BodyText';
import { useLanguageProps } from '../base/language-props';

type MenuItemProps = { title: string; titleStyle?: StyleProp<TextStyle>; onPress: () => void };

/** A menu item whose title can wrap. React Native Paper's own menu items cut titles off after one line. */
export const MenuItem = ({ title, titleStyle, onPress }: MenuItemProps) => {
  const { colors } = usePaperTheme();
  const languageProps = useLanguageProps(title);
  return (
    <TouchableRipple
      {...languageProps}
      accessibilityRole="menuitem"
      onPress={onPress}
      style={styles.item}
    >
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
