import { Skeleton } from '@talkvane/components';
import { corner, pageColumn, primaryFontFamily, shadow, space } from '@talkvane/themes';
import { isAxiosError } from 'axios';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Colors, FailedState, FontAwesomePro } from '../../ui';
import { ToolPicture } from '../ToolPicture';
import { DictionaryMatches } from './DictionaryMatches';
import { DictionaryResult } from './DictionaryResult';
import { dictionaryResultComparator, type DictionaryWordResult } from './entry';

const book: ImageSourcePropType = require('../../assets/images/tools/dictionary.png');

const DictionaryLoadingView = () => (
  <View role="status" aria-busy style={styles.sheet}>
    {[1, 2, 3, 4].map((number) => (
      <View key={number} style={styles.placeholder}>
        <Skeleton width="45%" />
        <Skeleton height={14} />
        <Skeleton height={14} width="80%" />
      </View>
    ))}
  </View>
);

/** The sign that ends every answer, as a page of a printed dictionary ends. */
const DictionaryLogo = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.logo}>
      <FontAwesomePro name="glasses" size={20} color={Colors.silverGrey} />
      <BodyText size="caption" color={Colors.onBackgroundAltSecondary}>
        {t('footer.tools.dictionary')}
      </BodyText>
    </View>
  );
};

const isUnknown = (error: unknown) => isAxiosError(error) && error.response?.status === 404;

type Props = {
  data: DictionaryWordResult[] | null | undefined;
  loading: boolean;
  error: unknown;
  search: (word: string) => void;
  retry: () => void;
  /** The word of the last search that has ended. */
  currentSearchWord: string;
};

const Answer = ({ data, loading, error, search, retry, currentSearchWord }: Props) => {
  const { t } = useTranslation();
  if (loading) return <DictionaryLoadingView />;
  if (isUnknown(error)) {
    return (
      <View style={styles.sheet}>
        <BodyText>
          <BodyText color={MD2Colors.red600} style={styles.unknown}>
            {currentSearchWord}
          </BodyText>{' '}
          {t('footer.tools.dictionaryWordNotFound')}
        </BodyText>
        <DictionaryMatches word={currentSearchWord} search={search} />
      </View>
    );
  }
  if (error) return <FailedState onRetry={retry} />;
  if (!data) return null;
  const results = [...data].sort(dictionaryResultComparator);
  return results.map((result, index) => (
    <View key={index} style={[styles.sheet, styles.result]}>
      <DictionaryResult
        result={result}
        search={search}
        index={`${index + 1}`}
        showIndex={results.length > 1}
      />
    </View>
  ));
};

/** The answer, which stays as it is while the next word is typed. */
export const DictionaryView = memo(function DictionaryView(props: Props) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Answer {...props} />
      {(!!props.data || !!props.error) && !props.loading && <DictionaryLogo />}
      {!props.loading && (!props.error || isUnknown(props.error)) && (
        <View style={props.data || props.error ? styles.end : styles.start}>
          <ToolPicture source={book} />
        </View>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: {
    ...pageColumn,
    flexGrow: 1,
    gap: space.m,
    paddingHorizontal: space.m,
  },
  sheet: {
    padding: space.l,
    borderRadius: corner.card,
    backgroundColor: 'white',
    ...shadow.card,
  },
  // Its last line is the sheet's edge.
  result: { paddingBottom: 0, overflow: 'hidden' },
  placeholder: { gap: space.s, marginVertical: space.l },
  logo: {
    height: 40,
    marginTop: 15,
    marginBottom: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  start: { flex: 1 },
  // The book stands at the page's end.
  end: { flex: 1, justifyContent: 'flex-end' },
  unknown: { ...primaryFontFamily.bold, fontStyle: 'italic' },
});
