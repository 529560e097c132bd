import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { asList, asRecord } from '@talkvane/services';
import { fieldText, pageColumn, space } from '@talkvane/themes';
import axios from 'axios';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, TextInput } from 'react-native';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import {
  EmptyState,
  FailedState,
  LoadingState,
  SkeletonBar,
  ThemedContainer,
  useColors,
  useTextInput,
} from '../../ui';
import { PullToRefresh } from '../../ui/PullToRefresh';
import { ListButton } from '../ListButton';
import { filterTopics, type GrammarTopic } from './filter';
import { GrammarGuideRoute, type GrammarGuideParams } from './routes';

const useGrammarGuideApi = () => {
  const { kravelServiceUrl } = useConfigContext().config;
  return {
    fetch: async (word?: string) => {
      const { data } = await axios.get<{ topics: GrammarTopic[] }>(
        `${kravelServiceUrl}/tools/grammer`,
        { params: { word } },
      );
      return asList(asRecord(data).topics);
    },
  };
};

const LateTopics = () => (
  <LoadingState>
    {(['60%', '45%', '55%', '40%', '65%', '50%'] as const).map((width) => (
      <SkeletonBar key={width} width={width} height={20} style={styles.late} />
    ))}
  </LoadingState>
);

export const GrammarGuideScreen = ({
  navigation,
}: NativeStackScreenProps<GrammarGuideParams, 'Index'>) => {
  const { t } = useTranslation();
  const { learningPlatform } = useConfigContext().config;
  const { background, onBackground, onBackgroundGrayedOut, separatorOnBackground } = useColors();
  const [{ value = '', onChangeText }] = useTextInput('');
  const [{ data, loading, error }, load] = useFetchPromise(useGrammarGuideApi().fetch);
  useEffect(() => {
    load();
  }, [load]);

  const goToItem = ({ topicName, topicUrl }: GrammarTopic) =>
    navigation.push(GrammarGuideRoute.GRAMMAR_GUIDE_VIEW, {
      url: `${learningPlatform}/guide/en_US/${topicUrl}.html`,
      title: topicName,
    });

  const nothing = () => {
    if (loading) return <LateTopics />;
    if (error) return <FailedState onRetry={() => load()} />;
    return <EmptyState title={t('vtapp.tools.noTopics')} />;
  };
  return (
    <ThemedContainer safeArea>
      <FlatList
        data={filterTopics(data ?? [], value)}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <ListButton title={item.topicName} action={() => goToItem(item)} />
        )}
        ListHeaderComponent={
          <TextInput
            value={value}
            onChangeText={onChangeText}
            placeholder={t('search.buttons.search')}
            accessibilityLabel={t('search.buttons.search')}
            placeholderTextColor={onBackgroundGrayedOut}
            autoCapitalize="none"
            style={[
              styles.filter,
              {
                color: onBackground,
                borderColor: separatorOnBackground,
                backgroundColor: background,
              },
            ]}
          />
        }
        stickyHeaderIndices={[0]}
        ListEmptyComponent={nothing()}
        refreshControl={<PullToRefresh refreshing={loading && !!data} onRefresh={() => load()} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  filter: {
    ...fieldText,
    paddingVertical: space.s,
    minHeight: 52,
    borderBottomWidth: 1,
  },
  late: { marginVertical: space.m },
  list: { ...pageColumn, paddingHorizontal: space.m },
});
