import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { InterText } from '../../pieces/InterText';
import { HoverableButton } from '../../controls/buttons/HoverableButton';

export type NavLinkProps = {
  color: string;
  label: string;
  /** Called when the link is pressed. Without this function, the link is disabled. */
  onPress?: () => void;
  /** The space left and right of the label. */
  spacing?: number;
  /** Renders additional content after the label. */
  children?: (isHovered: boolean) => ReactNode;
};

export const NavLink = memo(function NavLink({
  color,
  label,
  onPress,
  spacing = 20,
  children,
}: NavLinkProps) {
  return (
    <HoverableButton
      accessibilityRole="link"
      disabled={!onPress}
      onPress={onPress}
      style={[styles.link, { paddingHorizontal: spacing }]}
    >
      {(isHovered) => (
        <>
          <InterText
            fontType="medium"
            fontSize={16}
            color={color}
            style={{ opacity: isHovered ? 0.85 : 1 }}
          >
            {label}
          </InterText>
          {children?.(isHovered)}
        </>
      )}
    </HoverableButton>
  );
});

const styles = StyleSheet.create({ link: { paddingVertical: 10 } });
