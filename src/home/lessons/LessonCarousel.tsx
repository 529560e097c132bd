import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { GamificationPoints } from '../../gamification/GamificationPoints';
import { LessonType, type CourseLesson } from '../../lessons/course-lesson';
import { CourseStatusType } from '../../lessons/course-status';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import CarouselCard from '../../lessons/cards/CarouselCard';
import { CardList } from '../../ui/carousel/CardList';
import { PlaceholderCards } from '../../ui/carousel/PlaceholderCards';
import { MidLevelDialogWhenDue } from './MidLevelExamModal';
import { useShownLessons } from './useShownLessons';

const CARD_WIDTH = 220;

type Props = Pick<FlatListProps<CourseLesson>, 'decelerationRate'>;

export default function LessonCarousel({ decelerationRate = 'normal' }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const lessons = useShownLessons();

  const renderLesson = useCallback(
    ({ item, index }: ListRenderItemInfo<CourseLesson>) => {
      // Locks the unit's quiz until the student has completed all lessons before it.
      const isLocked = item.type === LessonType.UNIT_ASSESSMENT && index > 0;
      const goToLesson = () =>
        navigation.navigate(RootRoute.ACTIVITIES, {
          screen: ActivitiesRoute.LESSON,
          params: { item },
        });
      return (
        <CarouselCard
          title={item.title}
          description={item.description}
          image={item.img}
          cardWidth={CARD_WIDTH}
          imageHeight={260}
          imageRatio={0.77}
          isInProgress={item.status === CourseStatusType.IN_PROGRESS}
          isLocked={isLocked}
          lockedMessage={t('studybundle.lessons.assessmentLockedDescription')}
          onPress={isLocked ? undefined : goToLesson}
        />
      );
    },
    [navigation, t],
  );

  if (!lessons) {
    return <PlaceholderCards card={(key) => <CarouselCard key={key} cardWidth={CARD_WIDTH} />} />;
  }
  return (
    <>
      <GamificationPoints type="COMPLETE_LESSON" containerStyle={styles.points} />
      <CardList
        reachesEdges
        data={lessons}
        renderItem={renderLesson}
        cardWidth={CARD_WIDTH}
        snapToInterval={CARD_WIDTH}
        decelerationRate={decelerationRate}
        initialNumToRender={3}
        maxToRenderPerBatch={1}
      />
      <MidLevelDialogWhenDue />
    </>
  );
}

const styles = StyleSheet.create({ points: { marginHorizontal: 15 } });
