import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useLessons } from '../../lessons/useLessons';
import { useUserProgressContext } from '../../session';
import { Colors, fullBleed } from '../../ui';
import { SectionHeader } from '../SectionHeader';
import LessonCarousel from './LessonCarousel';
import LessonEmptyView, { LessonEmptyType } from './LessonEmptyView';

/** The student's remaining lessons. Beta testers of mini lessons see `MiniLessonSection` instead. */
export const LegacyLessonsSection = () => {
  const { t } = useTranslation();
  const { lessonsError } = useLessons();
  const { userProgress } = useUserProgressContext();
  const { unitTaken, unitRequired, lessonTaken, lessonRequired } = userProgress ?? {};
  const progress = useMemo(
    () => [
      { title: t('Unit'), taken: unitTaken, required: unitRequired },
      {
        title: t('courseType.Lesson'),
        taken: lessonTaken,
        required: lessonRequired,
        isSecondary: true,
      },
    ],
    [t, unitTaken, unitRequired, lessonTaken, lessonRequired],
  );

  if (lessonsError) return <LessonEmptyView type={LessonEmptyType.ERROR} />;
  // While the progress is loading, all numbers are `undefined`, and therefore equal. That doesn't mean that
  // the lessons are completed.
  const isKnown = unitTaken !== undefined && lessonTaken !== undefined;
  if (isKnown && unitTaken === unitRequired && lessonTaken === lessonRequired) {
    return <LessonEmptyView type={LessonEmptyType.COMPLETED} />;
  }
  return (
    <View style={styles.section}>
      <SectionHeader
        title={t('studybundle.lessons.title')}
        progress={progress}
        progressBarStyle={styles.track}
      />
      <LessonCarousel />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { ...fullBleed(Colors.primaryLight), marginTop: 15, paddingBottom: 10 },
  track: { backgroundColor: Colors.separatorOnBackground },
});
