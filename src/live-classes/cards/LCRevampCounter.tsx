import { useAtomValue } from 'jotai';
import { StyleSheet, Text, View } from 'react-native';
import { primaryFontFamily, textStyles } from '@talkvane/themes';
import { useColors } from '../../ui';
import { liveClassCountdownAtom } from '../state/cells';
import { minutesAndSeconds } from './countdown-text';

type Look = {
  size?: 'regular' | 'large';
  theme?: 'light' | 'dark';
  showLetterBackground?: boolean;
};

const sizes = {
  regular: {
    box: { width: 20, height: 24 },
    digit: textStyles.subtitle,
    separator: { ...textStyles.section, lineHeight: 24 },
  },
  large: {
    box: { width: 30, height: 40 },
    digit: { ...textStyles.display, lineHeight: 40 },
    separator: { ...textStyles.display, lineHeight: 36 },
  },
};
/** How far large text may enlarge a digit: it must stay in its box. */
const LARGEST = 1.2;

/** Minutes and seconds, each digit in a box of its own. */
export const LCRevampCounter = ({
  totalSeconds,
  size = 'regular',
  theme = 'light',
  showLetterBackground = true,
}: Look & { totalSeconds: number }) => {
  const colors = useColors();
  const { box, digit, separator } = sizes[size];
  const isLight = theme === 'light';
  const [minutes, seconds] = minutesAndSeconds(totalSeconds);
  const face = showLetterBackground ? primaryFontFamily.light : primaryFontFamily.regular;

  const digits = (text: string) =>
    [...text].map((character, index) => (
      <View key={index} style={[styles.box, box]}>
        {showLetterBackground && (
          <View
            style={[
              StyleSheet.absoluteFill,
              styles.ground,
              { backgroundColor: colors.lightBackground, opacity: isLight ? 1 : 0.2 },
            ]}
          />
        )}
        <Text
          maxFontSizeMultiplier={LARGEST}
          style={[digit, face, { color: isLight ? colors.onBackgroundAlt : colors.onPrimary }]}
        >
          {character}
        </Text>
      </View>
    ));
  return (
    <View accessible role="timer" aria-label={`${minutes}:${seconds}`} style={styles.row}>
      {digits(minutes)}
      <Text
        maxFontSizeMultiplier={LARGEST}
        style={[
          separator,
          primaryFontFamily.bold,
          { color: isLight ? colors.onBackground : colors.borderAlternative },
        ]}
      >
        :
      </Text>
      {digits(seconds)}
    </View>
  );
};

/** The time to the next opening or close of the sign-up; draws itself each second, and nothing else. */
export const SignupCounter = (look: Look) => (
  <LCRevampCounter {...look} totalSeconds={useAtomValue(liveClassCountdownAtom)} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  box: { alignItems: 'center', justifyContent: 'center' },
  ground: { borderRadius: 4 },
});
