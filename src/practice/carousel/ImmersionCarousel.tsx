import { memo, useImperativeHandle, type ReactElement, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { GamificationPoints, type GamificationActivityType } from '../../gamification';
import CarouselCard from '../../lessons/cards/CarouselCard';
import { CardList } from '../../ui/carousel/CardList';
import { PlaceholderCards } from '../../ui/carousel/PlaceholderCards';
import { CourseStatusType } from '../../lessons/course-status';
import { BodyText, Heading, useColors } from '../../ui';
import type {
  CourseContentType,
  ImmersionCarouselSort,
  ImmersionCourse,
} from '../immersion-course';
import { BlobPlaceholder } from './BlobPlaceholder';
import { PAGE_SIZE, useActivityPages, type UpdateActivityProgress } from './useActivityPages';
import { useImmersionApi } from './useImmersionApi';

export type ImmersionCarouselHandle = { updateActivityProgress: UpdateActivityProgress };

export type ImmersionCarouselProps = Pick<FlatListProps<ImmersionCourse>, 'decelerationRate'> & {
  type: CourseContentType;
  title?: string;
  filteredStatuses?: string[];
  sortBy?: ImmersionCarouselSort;
  includedTopics?: string[];
  excludedTopics?: string[];
  /** More query parameters, which override those from the other props. */
  extraParams?: object;
  /** Opens an activity, whose screen reports the progress by calling `updateActivityProgress`. */
  goToActivity?: (item: ImmersionCourse, updateActivityProgress: UpdateActivityProgress) => void;
  loadingActivityId?: ImmersionCourse['id'];
  gamificationCompletionType?: GamificationActivityType;
  gamificationPointDescription?: string;
  isOverDarkColor?: boolean;
  titleColor?: string;
  itemToRender?: (info: { item: ImmersionCourse; index: number }) => ReactElement;
  ref?: Ref<ImmersionCarouselHandle>;
};

const CARD_WIDTH = 270;

/** Created once, so that loading the activities doesn't re-render the placeholders. */
const placeholders = <PlaceholderCards card={(key) => <CarouselCard key={key} />} />;

/** A carousel of practice activities of one kind. */
export const ImmersionCarousel = memo(function ImmersionCarousel({
  type,
  title,
  filteredStatuses,
  sortBy,
  includedTopics,
  excludedTopics,
  extraParams,
  goToActivity,
  loadingActivityId,
  gamificationCompletionType,
  gamificationPointDescription,
  isOverDarkColor = false,
  titleColor,
  itemToRender,
  decelerationRate = 'normal',
  ref,
}: ImmersionCarouselProps) {
  const { t } = useTranslation();
  const { onBackground } = useColors();
  const { params, fetch } = useImmersionApi(
    PAGE_SIZE,
    [type],
    includedTopics,
    excludedTopics,
    filteredStatuses,
    sortBy,
    extraParams,
  );
  const { items, isAllDone, fetchNextPage, updateActivityProgress } = useActivityPages(
    params,
    fetch,
  );
  useImperativeHandle(ref, () => ({ updateActivityProgress }));

  if (!items) return placeholders;

  const color = titleColor ?? onBackground;
  const titleLine = !!title && (
    <Heading level="subtitle" aria-level={3} color={color} style={styles.title}>
      {title}
    </Heading>
  );
  if (isAllDone) {
    return (
      <View style={styles.done}>
        {titleLine}
        <BlobPlaceholder text={t('vtapp.practice.allDone')} minHeight={200} />
      </View>
    );
  }
  if (!items.length) {
    return (
      <View>
        {titleLine}
        <BodyText size="section" color={color} centered style={styles.none}>
          {t('vtapp.practice.none')}
        </BodyText>
      </View>
    );
  }

  const renderCard = ({ item }: ListRenderItemInfo<ImmersionCourse>) => (
    <CarouselCard
      title={item.title}
      description={item.description}
      image={item.img}
      imageHeight={160}
      imageRatio={1.62}
      isInProgress={item.status === CourseStatusType.IN_PROGRESS}
      isComplete={item.status === CourseStatusType.COMPLETE}
      isLoading={item.id === loadingActivityId}
      isOverDarkColor={isOverDarkColor}
      onPress={() => goToActivity?.(item, updateActivityProgress)}
    />
  );
  return (
    <View>
      {titleLine}
      {gamificationCompletionType && (
        <GamificationPoints
          type={gamificationCompletionType}
          description={gamificationPointDescription}
          containerStyle={styles.points}
        />
      )}
      <CardList
        reachesEdges
        data={items}
        renderItem={itemToRender ?? renderCard}
        cardWidth={CARD_WIDTH}
        snapToInterval={CARD_WIDTH}
        decelerationRate={decelerationRate}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        removeClippedSubviews
        onEndReached={fetchNextPage}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginVertical: 10, marginHorizontal: 15 },
  points: { marginHorizontal: 15 },
  done: { padding: 5 },
  none: { marginVertical: 60 },
});
