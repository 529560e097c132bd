import { secondaryFontFamily } from '@talkvane/themes';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { ThemedText, useColors } from '../../ui';
import ProgressBar from '../header/ProgressBar';
import { LevelProgressPopup } from './LevelProgressPopup';

type LevelNumber = number | string | undefined;

export type LevelProgressProps = {
  level: LevelNumber;
  nextLevel: LevelNumber;
  /** A fraction. */
  progress?: number;
  usePadding?: boolean;
};

const LevelBox = ({ level, color }: { level: LevelNumber; color: string }) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.box, { backgroundColor: color }]}>
      <ThemedText type="onPrimary" style={styles.word}>
        {t('Level')}
      </ThemedText>
      <ThemedText type="onPrimary" style={styles.level}>
        {level}
      </ThemedText>
    </View>
  );
};

/** The way from the student's level to the next one. */
export const LevelProgress = ({ level, nextLevel, progress, usePadding }: LevelProgressProps) => {
  const { primary, background, separatorOnBackground } = useColors();
  const [filledWidth, setFilledWidth] = useState(0);
  return (
    <View style={[styles.row, { backgroundColor: background }, usePadding && styles.padded]}>
      <LevelBox level={level} color={primary} />
      <View style={[styles.way, { borderColor: separatorOnBackground }]}>
        {typeof progress === 'number' && (
          <LevelProgressPopup
            percentage={progress * 100}
            progressBarWidth={filledWidth}
            zeroPercentOffset={-28}
            normalOffset={-30}
            oneHundredPercentOffset={-30}
            imageStyle={styles.popup}
            textStyle={styles.popupText}
            style={styles.abovebar}
          />
        )}
        <ProgressBar
          progress={progress ?? 0}
          onAnimatedViewLayout={({ nativeEvent }) => setFilledWidth(nativeEvent.layout.width)}
        />
      </View>
      <LevelBox level={nextLevel} color={MD2Colors.grey600} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  padded: { paddingHorizontal: 15, paddingTop: 12 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 62,
    paddingHorizontal: 12,
    borderRadius: 6,
  },
  word: { fontSize: 14, lineHeight: 18 },
  level: { ...secondaryFontFamily.bold, fontSize: 28, lineHeight: 34 },
  way: {
    // The bubble of a full bar reaches over the next level.
    zIndex: 1,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  popup: { height: 32 },
  popupText: { fontSize: 13 },
  abovebar: { marginBottom: 1 },
});
