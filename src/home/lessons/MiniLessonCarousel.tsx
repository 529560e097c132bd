import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatListProps,
  type ListRenderItemInfo,
} from 'react-native';
import { GamificationPoints } from '../../gamification/GamificationPoints';
import type { CourseLesson } from '../../lessons/course-lesson';
import { CourseStatusType } from '../../lessons/course-status';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { BodyText, Colors } from '../../ui';
import { CardList, type CardListHandle } from '../../ui/carousel/CardList';
import { PlaceholderCards } from '../../ui/carousel/PlaceholderCards';
import { useScrollToOffset } from '../../ui/carousel/useScrollToOffset';
import { MidLevelDialogWhenDue } from './MidLevelExamModal';
import { CARD_MARGIN, CARD_WIDTH, currentLessonIndex, snapOffsets } from './mini-lessons';
import MiniLessonCard from './MiniLessonCard';
import MiniLessonLockedCard from './MiniLessonLockedCard';
import { useShownLessons } from './useShownLessons';

const IMAGE_RATIO = 1.29;

type Props = Pick<FlatListProps<CourseLesson>, 'decelerationRate'>;

export default function MiniLessonCarousel({ decelerationRate = 'normal' }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const lessons = useShownLessons();
  const list = useRef<CardListHandle>(null);
  const current = useMemo(() => currentLessonIndex(lessons ?? []), [lessons]);
  const offsets = useMemo(() => snapOffsets(lessons?.length ?? 0), [lessons]);

  const targetOffset = current ? (offsets[current - 1] ?? 0) : 0;
  useScrollToOffset(list, offsets.length ? targetOffset : undefined);

  const renderLesson = useCallback(
    ({ item, index }: ListRenderItemInfo<CourseLesson>) => {
      const isComplete = item.status === CourseStatusType.COMPLETE;
      const face = {
        title: item.title,
        description: item.description,
        image: item.img,
        cardWidth: CARD_WIDTH,
        cardMarginHorizontal: CARD_MARGIN,
        imageRatio: IMAGE_RATIO,
        isInProgress: item.status === CourseStatusType.IN_PROGRESS,
        isComplete,
      };
      const goToLesson = () =>
        navigation.navigate(RootRoute.ACTIVITIES, {
          screen: ActivitiesRoute.LESSON_PLAYER,
          params: { item },
        });
      return index === current || isComplete ? (
        <MiniLessonCard {...face} onPress={goToLesson} />
      ) : (
        <MiniLessonLockedCard {...face} />
      );
    },
    [current, navigation],
  );

  if (!lessons) {
    return (
      <PlaceholderCards
        card={(key) => (
          <MiniLessonCard key={key} cardWidth={CARD_WIDTH} cardMarginHorizontal={CARD_MARGIN} />
        )}
      />
    );
  }
  const goToUnitIndex = () =>
    navigation.navigate(RootRoute.ACTIVITIES, { screen: ActivitiesRoute.UNIT_INDEX });
  return (
    <>
      <View style={styles.row}>
        <GamificationPoints type="COMPLETE_LESSON" containerStyle={styles.points} />
        <BodyText
          size="aside"
          role="link"
          color={Colors.primary}
          style={styles.link}
          onPress={goToUnitIndex}
        >
          {`${t('lp.unitIndex.cta')}\u00a0»`}
        </BodyText>
      </View>
      <CardList
        reachesEdges
        ref={list}
        data={lessons}
        renderItem={renderLesson}
        cardWidth={CARD_WIDTH}
        snapToOffsets={offsets}
        decelerationRate={decelerationRate}
        initialNumToRender={Math.ceil(width / CARD_WIDTH)}
      />
      <MidLevelDialogWhenDue />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    marginBottom: 16,
  },
  points: { marginBottom: 0 },
  link: { marginLeft: 'auto', textDecorationLine: 'underline' },
});
