import { useCallback } from 'react';
import { StyleSheet, View, type ListRenderItemInfo } from 'react-native';
import { LevelTestStatus, type LevelTestType } from '@talkvane/shared-types';
import { arrayParseDate, type DateArray } from '@talkvane/utils';
import { CenteredLoading } from '../../pieces/CenteredLoading';
import { LevelTestCard, type LevelTestLabels } from '../../molecules/cards/LevelTestCard';
import { CarouselBase } from './CarouselBase';

type LevelTestResult = {
  level: { uuid: string };
  testType: LevelTestType;
  /** The test's score, from 0 to 100. */
  testScorePercentage: number;
  lastUpdatedDate?: DateArray | null;
  attempt: number;
  status: LevelTestStatus;
};

type LevelTestsCarouselProps = {
  data: readonly LevelTestResult[];
  isLoading?: boolean;
  labels: LevelTestLabels;
  levelNameByUuid: Readonly<Partial<Record<string, string>>>;
};

const ITEM_WIDTH = 185;

export const LevelTestsCarousel = ({
  data,
  isLoading,
  labels,
  levelNameByUuid,
}: LevelTestsCarouselProps) => {
  const renderResult = useCallback(
    ({ item }: ListRenderItemInfo<LevelTestResult>) => (
      <View style={styles.holder}>
        <LevelTestCard
          levelName={levelNameByUuid[item.level.uuid]}
          testType={item.testType}
          scorePercentage={item.testScorePercentage}
          date={arrayParseDate(item.lastUpdatedDate)}
          attempt={item.attempt}
          isPassed={item.status === LevelTestStatus.PASSED}
          labels={labels}
          style={styles.card}
        />
      </View>
    ),
    [labels, levelNameByUuid],
  );
  if (isLoading) return <CenteredLoading style={styles.loading} />;
  return <CarouselBase data={data} itemWidth={ITEM_WIDTH} renderItem={renderResult} />;
};

export default LevelTestsCarousel;

const styles = StyleSheet.create({
  holder: { margin: 4 },
  card: { marginRight: 17 },
  loading: { width: '100%', height: 180 },
});
