import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { HoverableButton } from '../../controls/buttons/HoverableButton';

export type NavItemProps = {
  label: string;
  onPress?: () => void;
  /** The space left and right of the label. */
  spacing?: number;
  isActive?: boolean;
};

/** A tab of a page's navigation. The current one is underlined. */
export const NavItem = memo(function NavItem({
  label,
  onPress,
  spacing = 20,
  isActive = false,
}: NavItemProps) {
  const { color } = useStyledTheme();
  return (
    <HoverableButton
      aria-selected={isActive}
      accessibilityRole="tab"
      onPress={onPress}
      style={[styles.item, { paddingHorizontal: spacing }]}
    >
      {(isHovered) => (
        <View
          style={[
            styles.underlined,
            { borderColor: isActive || isHovered ? color.primary : color.transparent },
          ]}
        >
          <InterText fontType={isActive ? 'bold' : 'medium'} fontSize={18} color={color.black}>
            {label}
          </InterText>
        </View>
      )}
    </HoverableButton>
  );
});

const styles = StyleSheet.create({
  item: { paddingTop: 10, paddingBottom: 8 },
  underlined: { borderBottomWidth: 2 },
});
