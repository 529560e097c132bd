import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { usePaperTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';
import { useGlyphLabel } from '../../controls/buttons/useGlyphLabel';
import { Icon } from '../../icons/Icon';

type ArrowProps = { direction: 'left' | 'right'; isEnabled: boolean; onPress: () => void };

const Arrow = ({ direction, isEnabled, onPress }: ArrowProps) => {
  const name = `chevron-${direction}`;
  const label = useGlyphLabel(name);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!isEnabled}
      hitSlop={12}
      onPress={onPress}
      style={direction === 'left' ? styles.back : styles.forward}
    >
      <VTText fontSize={16}>
        {isEnabled ? <Icon name={name} size={16} /> : <View style={styles.blank} />}
      </VTText>
    </TouchableOpacity>
  );
};

type BottomProps = { size: number; page: number; onChange: (page: number) => void };

const PanelSliderBottom = ({ size, page, onChange }: BottomProps) => {
  const { colors } = usePaperTheme();
  return (
    <View style={styles.dots}>
      {Array.from({ length: size }, (_, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${index + 1} / ${size}`}
          accessibilityState={{ selected: index === page }}
          aria-current={index === page ? 'page' : undefined}
          hitSlop={{ top: 12, bottom: 12, left: 4, right: 4 }}
          onPress={() => onChange(index)}
          style={[styles.dot, { backgroundColor: index === page ? colors.primary : colors.border }]}
        />
      ))}
    </View>
  );
};

type PanelSliderProps = {
  /** The number of pages. */
  size: number;
  children: (page: number) => ReactNode;
};

/** Shows one of several pages, with arrows and dots to reach the others. */
export const PanelSlider = ({ size, children }: PanelSliderProps) => {
  const [{ page, forSize }, setPosition] = useState({ page: 0, forSize: size });
  if (forSize !== size) setPosition({ page: 0, forSize: size });
  if (size <= 0) return null;
  const open = (next: number) => setPosition({ page: next, forSize: size });
  return (
    <View>
      <View style={styles.row}>
        <Arrow direction="left" isEnabled={page > 0} onPress={() => open(page - 1)} />
        {page < size && children(page)}
        <Arrow direction="right" isEnabled={page + 1 < size} onPress={() => open(page + 1)} />
      </View>
      {size > 1 && <PanelSliderBottom size={size} page={page} onChange={open} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  back: { marginRight: 24 },
  forward: { marginLeft: 24 },
  blank: { width: 10 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4, marginVertical: 8 },
});
