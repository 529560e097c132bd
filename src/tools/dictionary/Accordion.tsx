import { space } from '@talkvane/themes';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, theme } from '../../ui';

type Props = {
  expandWord?: string;
  collapseWord?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Hides its content until the student expands it. */
export const Accordion = ({
  expandWord = 'Expand',
  collapseWord = 'Collapse',
  style,
  children,
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  if (!children) return null;
  return (
    <View style={[styles.accordion, style]}>
      {isOpen && children}
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggle}
      >
        <BodyText size="caption">{isOpen ? collapseWord : expandWord}</BodyText>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  accordion: { gap: space.s },
  toggle: {
    alignSelf: 'flex-start',
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: theme.roundness,
    backgroundColor: MD2Colors.grey200,
  },
});
