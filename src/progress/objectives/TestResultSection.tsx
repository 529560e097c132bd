import { LevelTestCard } from '@talkvane/components';
import { LevelTestStatus } from '@talkvane/shared-types';
import { arrayParseDate } from '@talkvane/utils';
import { isValid } from 'date-fns';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { Colors, Heading } from '../../ui';
import { useColumn } from '../width';
import { useTestResult, type LevelTestResult } from './useTestResult';

const readDate = (value: LevelTestResult['lastUpdatedDate']) => {
  const date = typeof value === 'object' ? arrayParseDate(value) : new Date(value);
  return isValid(date) ? date : undefined;
};

const GUTTER = 8;

/** The result of a test, or an empty placeholder for the next one. */
const TestResultCard = ({ testResult }: { testResult: LevelTestResult | null }) => {
  const { t } = useTranslation();
  if (!testResult) return <View style={styles.placeholder} />;
  const { level, testType, testScorePercentage, attempt, status, lastUpdatedDate } = testResult;
  return (
    <LevelTestCard
      levelName={level?.name}
      testType={testType}
      scorePercentage={testScorePercentage}
      attempt={attempt}
      isPassed={status === LevelTestStatus.PASSED}
      date={readDate(lastUpdatedDate)}
      labels={{
        endOfLevel: t('testResults.section.tile.EndOfLevel'),
        midLevel: t('testResults.section.tile.MidLevel'),
        attempt: t('testResults.section.tile.attempt'),
      }}
      style={styles.card}
    />
  );
};

/** The results of the student's level tests. Renders nothing before the first one. */
export const TestResultSection = () => {
  const { t } = useTranslation();
  const { data } = useTestResult();
  const column = useColumn();
  if (!data?.length) return null;
  return (
    <View style={styles.section}>
      <View style={column}>
        <Heading level="row" color={Colors.primary} style={styles.title}>
          {t('testResults.section.title')}
        </Heading>
        <FlatList
          horizontal
          data={data.length === 1 ? [...data, null] : data}
          keyExtractor={(result, index) => `${result?.lastUpdatedDate ?? index}`}
          renderItem={({ item }) => <TestResultCard testResult={item} />}
          showsHorizontalScrollIndicator={false}
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          contentContainerStyle={styles.cards}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: {
    width: '100%',
    paddingTop: 24,
    flexGrow: 1,
    paddingBottom: 32,
    backgroundColor: Colors.primaryLight1,
  },
  title: { marginLeft: 16 },
  cards: { paddingHorizontal: GUTTER },
  card: { margin: GUTTER },
  placeholder: {
    width: 200,
    height: 246,
    margin: GUTTER,
    borderRadius: 10,
    backgroundColor: Colors.primaryLight2,
  },
});
