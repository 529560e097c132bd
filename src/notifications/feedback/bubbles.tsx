import { format } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { space } from '@talkvane/themes';
import { Box, Colors, ThemedText, Typography } from '../../ui';
import type { CriteriaGroup } from './useTeacherFeedbackApi';

type AnswerBubbleProps = {
  /** Shown when there are no children. */
  message?: string;
  time?: Date;
  personName?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** On the brand's blue. */
  primary?: boolean;
};

export const AnswerBubble = ({
  message,
  time,
  personName,
  style,
  children,
  primary = false,
}: AnswerBubbleProps) => {
  const aside = primary ? 'onPrimaryGrayedOut' : 'onSurfaceGrayedOut';
  return (
    <View
      style={[
        Box.roundedBox,
        Box.smallPaddingBox,
        styles.bubble,
        { backgroundColor: primary ? Colors.primary : Colors.surface },
        style,
      ]}
    >
      {!!personName && (
        <ThemedText type={aside} style={Typography.small}>
          {personName}
        </ThemedText>
      )}
      {children ?? (
        <ThemedText type={primary ? 'onPrimary' : 'onSurface'} style={styles.text}>
          {message}
        </ThemedText>
      )}
      {time && (
        <ThemedText type={aside} style={Typography.small}>
          {format(time, 'MMM d, yyyy h:mm a', { locale: enUS })}
        </ThemedText>
      )}
    </View>
  );
};

/** How the student did in one respect. */
export const PrivateClassBubble = ({
  criteriaGroup: { category, criteriaList },
}: {
  criteriaGroup: CriteriaGroup;
}) => (
  <AnswerBubble>
    <ThemedText type="onSurface" style={Typography.h4}>
      {category}
    </ThemedText>
    {criteriaList.map(({ id, liveClassCriteriaPerformanceDTO: performance }) => (
      <View key={id}>
        <ThemedText type="onSurface" style={[Typography.h5, styles.name]}>
          {performance?.name}
        </ThemedText>
        <ThemedText type="onSurface" style={styles.text}>
          {performance?.description}
        </ThemedText>
      </View>
    ))}
  </AnswerBubble>
);

export const PrivateClassNextLessonBubble = ({ nextLessonName }: { nextLessonName: string }) => (
  <AnswerBubble>
    <ThemedText type="onSurface" style={Typography.h4}>
      Suggested next lesson
    </ThemedText>
    <ThemedText type="onSurface" style={styles.text}>
      {nextLessonName}
    </ThemedText>
  </AnswerBubble>
);

const styles = StyleSheet.create({
  bubble: { gap: space.xs },
  name: { lineHeight: 20 },
  text: { fontSize: 16, lineHeight: 24 },
});
