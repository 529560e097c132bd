import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Appbar } from 'react-native-paper';
import { SizeBreakpoint } from '../pieces';
import { useColors, useFont } from '../provider';
import type { LessonNavHeader } from '../viewers/types';
import { LessonToggleButtons } from './LessonToggleButtons';

/** The top bar of narrow windows. Wide windows show its buttons beside the progress bar. */
export const LessonPlayerNavbar = memo(function LessonPlayerNavbar({
  title = '',
  left,
  right,
}: Pick<LessonNavHeader, 'title' | 'left' | 'right'>) {
  const colors = useColors();
  const { primary } = useFont();
  const { width } = useWindowDimensions();
  if (width > SizeBreakpoint.MD) return null;
  return (
    <Appbar
      dark={false}
      style={[
        styles.bar,
        { backgroundColor: colors.background, borderBottomColor: colors.grayLight },
      ]}
    >
      {left}
      <Appbar.Content
        title={title}
        titleMaxFontSizeMultiplier={1.2}
        titleStyle={[styles.title, primary.bold]}
        color={colors.gray}
      />
      <LessonToggleButtons />
      {right}
    </Appbar>
  );
});

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, elevation: 0 },
  title: { fontSize: 18 },
});
