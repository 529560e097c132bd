import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { rgba, SizeBreakpoint, usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';
import { HoverableButton } from '../../controls/buttons/HoverableButton';
import { TalkvaneLogo } from '../../icons/talkvane-logos';

type TopMenuLinkProps = {
  name: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  hoveredTextStyle?: StyleProp<TextStyle>;
};

export const TopMenuLink = ({
  name,
  onPress,
  containerStyle,
  textStyle,
  hoveredTextStyle,
}: TopMenuLinkProps) => {
  const { colors } = usePaperTheme();
  return (
    <HoverableButton
      accessibilityRole="link"
      onPress={onPress}
      containerStyle={containerStyle}
      style={styles.link}
    >
      {(isHovered) => (
        <VTText
          fontSize={16}
          fontType="semiBold"
          style={isHovered ? [{ color: colors.primary }, hoveredTextStyle] : textStyle}
        >
          {name}
        </VTText>
      )}
    </HoverableButton>
  );
};

type TopMenuProps = {
  /** Each name must be unique, because it serves as a React key. */
  items: readonly TopMenuLinkProps[];
};

export const TopMenu = ({ items }: TopMenuProps) => (
  <View role="navigation" style={styles.menu}>
    {items.map((item) => (
      <TopMenuLink key={item.name} {...item} />
    ))}
  </View>
);

export type PageHeaderProps = {
  pages: readonly TopMenuLinkProps[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** The bar at the top of a portal's pages. */
export const PageHeader = ({ pages, containerStyle }: PageHeaderProps) => {
  const { color } = useStyledTheme();
  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: color.background, borderColor: color.border },
        containerStyle,
      ]}
    >
      <View style={styles.row}>
        <TalkvaneLogo />
        <View style={[styles.separator, { backgroundColor: color.border }]} />
        <TopMenu items={pages} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    boxShadow: `0 1px 4px ${rgba('#000', 0.25)}`,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    maxWidth: SizeBreakpoint.XL,
  },
  separator: { width: 1, height: 24, marginLeft: 24, marginRight: 16 },
  menu: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  link: { marginHorizontal: 8 },
});
