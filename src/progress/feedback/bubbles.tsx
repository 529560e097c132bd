import { format } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { space } from '@talkvane/themes';
import { BodyText, Box, Colors } from '../../ui';
import type { CriteriaGroup } from './useTeacherFeedbackApi';

type AnswerBubbleProps = {
  /** The bubble's text, if it has no children. */
  message?: string;
  time?: Date;
  personName?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Renders the bubble in the brand's blue. */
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
  const mutedColor = primary ? 'onPrimaryGrayedOut' : 'onSurfaceGrayedOut';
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
        <BodyText size="caption" color={Colors[mutedColor]}>
          {personName}
        </BodyText>
      )}
      {children ?? (
        <BodyText color={primary ? Colors.onPrimary : Colors.onSurface}>{message}</BodyText>
      )}
      {time && (
        <BodyText size="caption" color={Colors[mutedColor]}>
          {format(time, 'MMM d, yyyy h:mm a', { locale: enUS })}
        </BodyText>
      )}
    </View>
  );
};

/** The teacher's assessment of the student in one category. */
export const PrivateClassBubble = ({
  criteriaGroup: { category, criteriaList },
}: {
  criteriaGroup: CriteriaGroup;
}) => (
  <AnswerBubble>
    <BodyText size="row">{category}</BodyText>
    {criteriaList.map(({ id, liveClassCriteriaPerformanceDTO: performance }) => (
      <View key={id}>
        <BodyText size="small" bold>
          {performance?.name}
        </BodyText>
        <BodyText>{performance?.description}</BodyText>
      </View>
    ))}
  </AnswerBubble>
);

export const PrivateClassNextLessonBubble = ({ nextLessonName }: { nextLessonName: string }) => (
  <AnswerBubble>
    <BodyText size="row" style={styles.title}>
      Suggested next lesson
    </BodyText>
    <BodyText>{nextLessonName}</BodyText>
  </AnswerBubble>
);

const styles = StyleSheet.create({
  bubble: { gap: space.xs },
  title: { marginBottom: space.xs },
});
