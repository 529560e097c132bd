import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Divider } from 'react-native-paper';
import { primaryFontFamily, useDimension, useStyledTheme } from '@talkvane/themes';
import { MDText } from '../../pieces/MDText';
import { VTText } from '../../base/VTText';
import { Icon } from '../../icons/Icon';

type PaginatedHeaderArrowButtonProps = {
  iconLeft?: string;
  iconRight?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: string;
};

export const PaginatedHeaderArrowButton = ({
  iconLeft,
  iconRight,
  onPress,
  disabled = false,
  style,
  children,
}: PaginatedHeaderArrowButtonProps) => {
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  const textColor = disabled ? color.dark3 : color.dark1;
  const glyph = (name?: string) =>
    !!name && <Icon name={name} size={16} color={textColor} style={styles.glyph} />;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={children}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={[styles.arrow, style]}
    >
      {glyph(iconLeft)}
      {!isMobile && (
        <VTText fontSize={12} selectable={false} color={textColor} style={styles.upperCase}>
          {children}
        </VTText>
      )}
      {glyph(iconRight)}
    </TouchableOpacity>
  );
};

type PaginatedPanelProps = {
  prevButtonLabel: string;
  nextButtonLabel: string;
  /** The index of the last page, despite its name. */
  totalPages: number;
  currentPage: number | null;
  /** The title in Markdown. */
  title?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onChange?: (page: number) => void;
};

/** A frame around one of several pages, with buttons for the previous and the next one. */
export const PaginatedPanel = ({
  prevButtonLabel,
  nextButtonLabel,
  totalPages,
  currentPage,
  title = '',
  children,
  style,
  onChange,
}: PaginatedPanelProps) => {
  const { color } = useStyledTheme();
  const { isMediumSize, isMobile } = useDimension();
  const divider = !isMediumSize && <Divider style={styles.divider} />;
  return (
    <View style={[styles.panel, { borderColor: color.border }, style]}>
      <View style={styles.header}>
        <PaginatedHeaderArrowButton
          iconLeft="chevron-left"
          disabled={!currentPage}
          onPress={() => onChange?.(currentPage! - 1)}
          style={!isMobile && styles.previous}
        >
          {prevButtonLabel}
        </PaginatedHeaderArrowButton>
        {divider}
        <MDText size={16} fontFamily={primaryFontFamily} style={[styles.upperCase, styles.title]}>
          {title}
        </MDText>
        {divider}
        <PaginatedHeaderArrowButton
          iconRight="chevron-right"
          disabled={currentPage === null || currentPage >= totalPages}
          onPress={() => onChange?.(currentPage! + 1)}
          style={!isMobile && styles.next}
        >
          {nextButtonLabel}
        </PaginatedHeaderArrowButton>
      </View>
      {children}
    </View>
  );
};

export default PaginatedPanel;

const styles = StyleSheet.create({
  panel: { padding: 16, borderWidth: 1, borderRadius: 8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    minHeight: 24,
    marginBottom: 16,
  },
  divider: { width: 1, height: 35 },
  arrow: { flexDirection: 'row', alignItems: 'center' },
  previous: { marginRight: 24 },
  next: { marginLeft: 24 },
  glyph: { marginHorizontal: 8 },
  title: { flexShrink: 1 },
  upperCase: { textTransform: 'uppercase' },
});
