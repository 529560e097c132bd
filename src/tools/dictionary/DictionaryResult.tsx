import { space, useLoadSound, usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { IconButton, MD2Colors } from 'react-native-paper';
import { BodyText, FontAwesomeProSolid, Heading } from '../../ui';
import {
  categoryOf,
  pronunciationsOf,
  titleOf,
  type DictionaryEntry,
  type DictionaryLexicalEntry,
  type DictionaryWordResult,
} from './entry';
import { Sense, type Search } from './Sense';

const Pronunciation = (props: { phoneticSpelling: string; audioFile: string }) => {
  const { phoneticSpelling, audioFile } = props;
  const { colors } = usePaperTheme();
  const { color } = useStyledTheme();
  const { status, sound } = useLoadSound(audioFile);
  const play = () => {
    sound.current?.pause();
    sound.current?.seek(0);
    sound.current?.play().catch(() => {});
  };
  return (
    <View style={styles.row}>
      <BodyText>/{phoneticSpelling}/</BodyText>
      {status.isLoaded && (
        <IconButton
          size={18}
          containerColor={color.lightPrimary}
          accessibilityLabel={`Listen: ${phoneticSpelling}`}
          disabled={status.isPlaying}
          onPress={play}
          icon={() => <FontAwesomeProSolid name="volume" size={14} color={colors.primary} />}
        />
      )}
    </View>
  );
};

const CategoryTitle = ({ children }: { children: string }) => (
  <Heading level="row" color={MD2Colors.deepOrange600}>
    {children}
  </Heading>
);

type EntryProps = { entry: DictionaryEntry; category?: string; search: Search };

const Entry = ({ entry, category, search }: EntryProps) => {
  if (!entry.senses) return null;
  const title = titleOf(entry, category);
  return (
    <View style={styles.entry}>
      {!!title && <CategoryTitle>{title}</CategoryTitle>}
      {entry.senses.map((sense, index) => (
        <Sense key={index} sense={sense} index={`${index + 1}`} search={search} />
      ))}
    </View>
  );
};

type LexicalEntryProps = { entry: DictionaryLexicalEntry; search: Search };

const LexicalEntry = ({ entry, search }: LexicalEntryProps) =>
  entry.entries?.map((one, index) => (
    <Entry key={index} entry={one} category={categoryOf(entry)} search={search} />
  ));

type Props = {
  result: DictionaryWordResult;
  search: Search;
  /** The entry's number among the results. */
  index: string;
  showIndex: boolean;
};

export const DictionaryResult = ({ result, search, index, showIndex }: Props) => (
  <View>
    <View style={styles.title}>
      <Heading level="headword" selectable>
        {result.word}
      </Heading>
      {showIndex && (
        <BodyText size="caption" bold style={styles.index}>
          {index}
        </BodyText>
      )}
      {pronunciationsOf(result).map((pronunciation) => (
        <Pronunciation key={pronunciation.phoneticSpelling} {...pronunciation} />
      ))}
    </View>
    {result.lexicalEntries?.map((entry, position) => (
      <LexicalEntry key={position} entry={entry} search={search} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  index: { alignSelf: 'flex-start', marginTop: 5 },
  entry: {
    gap: space.s,
    paddingTop: space.s,
    paddingBottom: space.l,
    borderBottomWidth: 1,
    borderColor: MD2Colors.grey300,
  },
});
