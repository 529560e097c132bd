import { useIsFocused } from '@react-navigation/native';
import { InterText } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from './BackButton';
import { UpTriangle } from './UpTriangle';

const DARK = '#0A4FB4';
const BRIGHT = '#0068E0';
const RULE = '#083A85';
const PALE = '#EEF5FF';

/** A triangle in the color of the page below, which points up into the header. */
const TriangleUp = () => {
  const { isMobile } = useDimension();
  return (
    <>
      <UpTriangle size={isMobile ? 15 : 23} color={RULE} />
      <UpTriangle size={isMobile ? 12 : 20} color={PALE} />
    </>
  );
};

const SideLine = ({ isLeft = false }: { isLeft?: boolean }) => {
  const { isMobile } = useDimension();
  const colors = [RULE, '#5CA6F7'] as const;
  return (
    <LinearGradient
      colors={isLeft ? colors : [colors[1], colors[0]]}
      isHorizontal
      style={[styles.line, isMobile && styles.hidden]}
    />
  );
};

type Props = { title: string; onClose: () => void };

export const UnitIndexHeader = ({ title, onClose }: Props) => {
  const { isMobile } = useDimension();
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient colors={[DARK, BRIGHT, DARK]} isHorizontal style={{ paddingTop: top }}>
      {useIsFocused() && <StatusBar barStyle="light-content" />}
      <View style={[styles.row, isMobile ? styles.narrowRow : styles.wideRow]}>
        {isMobile && (
          <View style={styles.back}>
            <BackButton color="#FFFFFF" onPress={onClose} />
          </View>
        )}
        <SideLine isLeft />
        <View style={styles.dot} />
        <InterText
          accessibilityRole="header"
          fontType="bold"
          fontSize={isMobile ? 24 : 32}
          textAlign="center"
          color="#FFFFFF"
          style={styles.title}
        >
          {title}
        </InterText>
        <View style={styles.dot} />
        <SideLine />
      </View>
      <View aria-hidden style={styles.rule}>
        <TriangleUp />
      </View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  narrowRow: { paddingVertical: 18, paddingHorizontal: 16 },
  // Leaves room for the close button, which the navigation header renders on top of this header.
  wideRow: { paddingVertical: 32, paddingHorizontal: 72 },
  back: { position: 'absolute', left: 16, zIndex: 1 },
  line: { flex: 1, height: 2, borderRadius: 1 },
  hidden: { opacity: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#FFFFFF' },
  title: { textShadowColor: RULE, textShadowOffset: { width: 0, height: 2 }, textShadowRadius: 0 },
  rule: { height: 2, backgroundColor: RULE },
});
