import { useNavigation } from '@react-navigation/native';
import { Skeleton } from '@talkvane/components';
import { corner, shadow, space } from '@talkvane/themes';
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { GamificationPoints } from '../gamification/GamificationPoints';
import { useIsMiniLessonBetaTester } from '../session';
import {
  BodyText,
  Colors,
  EmptyState,
  FontAwesomeProSolid,
  Heading,
  PageContent,
  QueryView,
  ThemedContainer,
} from '../ui';
import { getCourseTitleParts, type CourseLesson } from './course-lesson';
import { CourseStatusType } from './course-status';
import { ActivitiesRoute } from './routes';
import { useLessonsQuery } from './useLessons';

const LessonRow = ({ lesson, onPress }: { lesson: CourseLesson; onPress: () => void }) => {
  const [title, ...rest] = getCourseTitleParts(lesson.title);
  const isDone = lesson.status === CourseStatusType.COMPLETE;
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Image source={{ uri: lesson.img }} style={styles.picture} aria-hidden />
      <View style={styles.texts}>
        <BodyText size="row">{title}</BodyText>
        <BodyText size="small">{rest.join(' · ') || lesson.description}</BodyText>
      </View>
      {isDone && <FontAwesomeProSolid name="checkCircle" size={22} color={Colors.success} />}
    </Pressable>
  );
};

const skeleton = [1, 2, 3, 4].map((key) => (
  <Skeleton key={key} height={84} radius={corner.card} style={{ marginBottom: space.s }} />
));

/** The lessons of the student's unit, for as long as the home screen isn't there. */
export const LessonListScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isMiniLessonUser } = useIsMiniLessonBetaTester();
  const query = useQuery(useLessonsQuery());
  const screen = isMiniLessonUser ? ActivitiesRoute.LESSON_PLAYER : ActivitiesRoute.LESSON;
  return (
    <ThemedContainer safeArea edges={['top', 'right', 'left']}>
      <PageContent>
        <Heading level="title" style={styles.heading}>
          {t('vtapp.lessons.title')}
        </Heading>
        <GamificationPoints type="COMPLETE_LESSON" description={t('vtapp.lessons.perLesson')} />
        <QueryView
          query={query}
          skeleton={skeleton}
          empty={<EmptyState title={t('vtapp.lessons.allDone')} />}
        >
          {(lessons) =>
            lessons.map((lesson) => (
              <LessonRow
                key={lesson.id}
                lesson={lesson}
                onPress={() =>
                  navigation.navigate('Activities', { screen, params: { item: lesson } })
                }
              />
            ))
          }
        </QueryView>
      </PageContent>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  heading: { marginBottom: space.s },
  row: {
    ...shadow.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginBottom: space.s,
    padding: space.s,
    paddingRight: space.m,
    borderRadius: corner.card,
    backgroundColor: Colors.background,
  },
  picture: { width: 96, height: 64, borderRadius: corner.field },
  texts: { flex: 1 },
});
