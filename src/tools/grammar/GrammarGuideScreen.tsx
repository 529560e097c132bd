import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { asList, asRecord } from '@talkvane/services';
import {
  corner,
  fieldText,
  PAGE_WIDTH,
  pageColumn,
  shadow,
  space,
  useDimension,
  useStyledTheme,
} from '@talkvane/themes';
import axios from 'axios';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, TextInput, View } from 'react-native';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import {
  EmptyState,
  FailedState,
  FontAwesomePro,
  LoadingState,
  SkeletonBar,
  ThemedContainer,
  useColors,
  useTextInput,
} from '../../ui';
import { PullToRefresh } from '../../ui/PullToRefresh';
import { ListButton } from '../ListButton';
import { fieldOnPaper, Paper } from '../Paper';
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
  const { onBackground, onBackgroundGrayedOut } = useColors();
  const { color } = useStyledTheme();
  const { isLargeScreen } = useDimension();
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

  const topics = filterTopics(data ?? [], value);
  const nothing = () => {
    if (loading) return <LateTopics />;
    if (error) return <FailedState onRetry={() => load()} />;
    return <EmptyState title={t('vtapp.tools.noTopics')} />;
  };
  return (
    <ThemedContainer safeArea style={{ backgroundColor: color.lightPrimary }}>
      <View style={styles.search}>
        <Paper style={styles.filter}>
          <FontAwesomePro name="search" size={16} color={onBackgroundGrayedOut} />
          <TextInput
            value={value}
            onChangeText={onChangeText}
            placeholder={t('search.buttons.search')}
            accessibilityLabel={t('search.buttons.search')}
            placeholderTextColor={onBackgroundGrayedOut}
            autoCapitalize="none"
            style={[styles.text, { color: onBackground }]}
          />
        </Paper>
      </View>
      <FlatList
        // A list can't change its columns.
        key={`${isLargeScreen}`}
        numColumns={isLargeScreen ? 2 : 1}
        columnWrapperStyle={isLargeScreen && styles.pair}
        data={topics}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <View style={isLargeScreen && styles.card}>
            <ListButton
              title={item.topicName}
              action={() => goToItem(item)}
              isCard={isLargeScreen}
            />
          </View>
        )}
        ListEmptyComponent={nothing()}
        refreshControl={<PullToRefresh refreshing={loading && !!data} onRefresh={() => load()} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={isLargeScreen || !topics.length ? styles.page : styles.sheet}
      />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  search: { ...pageColumn, padding: space.m },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.m,
    borderRadius: corner.field,
  },
  // Browsers give fields a width of their own, which grows with the text.
  text: { ...fieldText, ...fieldOnPaper, flex: 1, minWidth: 0, minHeight: 48, padding: space.s },
  late: { marginVertical: space.m },
  page: { ...pageColumn, paddingHorizontal: space.m },
  pair: { gap: space.m, marginBottom: space.m },
  card: { width: (PAGE_WIDTH - 3 * space.m) / 2 },
  sheet: {
    marginHorizontal: space.m,
    marginBottom: space.l,
    paddingHorizontal: space.m,
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
});
