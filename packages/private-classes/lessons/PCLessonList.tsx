import { FailedState, Skeleton } from '@talkvane/components';
import type { LiveClassLesson } from '@talkvane/services';
import { rgba, useDimension, useStyledTheme } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PCLessonItem, type LessonListOrigin } from './PCLessonItem';
import { PCLessonListHeader } from './PCLessonListHeader';

const LOADING_ROWS = 10;

type Props = {
  /** Undefined while the lessons load. */
  lessons?: LiveClassLesson[];
  origin?: LessonListOrigin;
  selectedLessonId?: number;
  onSelectLesson?: (lessonId: number) => void;
  onPressFeedback?: (feedbackUuid: string) => void;
  /** Content above the rows. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const LoadingRows = () => {
  const { color } = useStyledTheme();
  const { isMobile } = useDimension();
  return (
    <View style={styles.loading}>
      {Array.from({ length: LOADING_ROWS }, (_, index) => (
        <Skeleton
          key={index}
          height={isMobile ? 74 : 66}
          backgroundColor={color.transparent}
          gradientColor={rgba(color.white, 0.5)}
          style={[styles.loadingRow, { borderColor: color.backgroundVtBlue20 }]}
        />
      ))}
    </View>
  );
};

/** The lessons of a private-class track. */
export const PCLessonList = ({
  lessons,
  origin = 'pc-home',
  selectedLessonId,
  onSelectLesson,
  onPressFeedback,
  children,
  style,
}: Props) => (
  <View style={style}>
    {lessons ? (
      <>
        {children}
        {lessons.map((lesson) => (
          <PCLessonItem
            key={lesson.uuid}
            lesson={lesson}
            origin={origin}
            selected={selectedLessonId === lesson.id}
            onPressLesson={onSelectLesson && (() => onSelectLesson(lesson.id))}
            onPressFeedback={onPressFeedback}
          />
        ))}
      </>
    ) : (
      <LoadingRows />
    )}
  </View>
);

type VariantProps = Omit<Props, 'origin' | 'style' | 'children'>;

type TrackProps = VariantProps & {
  /** Set if the lessons failed to load. */
  onRetry?: () => Promise<unknown>;
};

export const PCTrackLessonList = ({ onRetry, ...props }: TrackProps) => {
  const { isMobile } = useDimension();
  const style = isMobile ? styles.full : styles.half;
  if (onRetry) {
    return (
      <View style={style}>
        <FailedState onRetry={onRetry} />
      </View>
    );
  }
  return (
    <PCLessonList {...props} origin="pc-track" style={style}>
      <PCLessonListHeader lessons={props.lessons} />
    </PCLessonList>
  );
};

export const PCHomeLessonList = (props: VariantProps) => (
  <PCLessonList {...props} origin="pc-home" style={styles.full}>
    <PCLessonListHeader lessons={props.lessons} />
  </PCLessonList>
);

export const PCLessonSelectorList = (props: VariantProps) => (
  <PCLessonList {...props} origin="lesson-selector" style={styles.full} />
);

const styles = StyleSheet.create({
  full: { width: '100%' },
  half: { width: '50%' },
  loading: { marginTop: 56, gap: 8 },
  loadingRow: { borderWidth: 1, borderRadius: 4 },
});
