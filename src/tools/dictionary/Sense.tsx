import { space } from '@talkvane/themes';
import { capitalizeSentence } from '@talkvane/utils';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText } from '../../ui';
import { Accordion } from './Accordion';
import {
  findLink,
  noteComparator,
  withoutEmpty,
  type DictionaryExample,
  type DictionaryNote,
  type DictionarySense,
} from './entry';

export type Search = (word: string) => void;

/** Renders the text between double quotes in bold. */
const doubleQuoteToBoldText = (text: string) =>
  text.split('"').map((piece, index) =>
    index % 2 ? (
      <BodyText key={index} bold>
        {piece}
      </BodyText>
    ) : (
      piece
    ),
  );

const Note = ({ note: { type, text } }: { note: DictionaryNote }) =>
  type === 'grammaticalNote' ? (
    <BodyText style={styles.remark}>[{doubleQuoteToBoldText(text)}] </BodyText>
  ) : (
    <BodyText>({doubleQuoteToBoldText(text)}) </BodyText>
  );

const Notes = ({ notes }: { notes?: DictionaryNote[] }) =>
  withoutEmpty(notes)
    .sort(noteComparator)
    .map((note, index) => <Note key={index} note={note} />);

const Example = ({ example: { notes, text } }: { example: DictionaryExample }) => (
  <BodyText size="example" selectable>
    <Notes notes={notes} />‘{text.trim()}’
  </BodyText>
);

/** Renders a text. If the text contains the word in `link`, that word opens its own dictionary entry. */
const wordToSearchLink = (text: string, link: string, action: () => void) => {
  const found = link && findLink(text, link);
  if (!found) return <BodyText>{text}</BodyText>;
  return (
    <>
      <BodyText>{found.before} </BodyText>
      <Pressable
        accessibilityRole="link"
        hitSlop={10}
        onPress={action}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <BodyText>{link}</BodyText>
      </Pressable>
      <BodyText>{found.after}</BodyText>
    </>
  );
};

type Props = { sense: DictionarySense; index: string; search: Search };

export const Sense = ({ sense, index, search }: Props) => {
  const { definitions, notes, subsenses, crossReferenceMarkers } = sense;
  const domains = withoutEmpty(sense.domains);
  const examples = withoutEmpty(sense.examples);
  return (
    <View style={styles.sense}>
      <BodyText bold>{index}</BodyText>
      <View style={styles.content}>
        {!!definitions && (
          <BodyText selectable>
            <Notes notes={notes} />
            {domains.length > 0 && (
              <BodyText style={styles.remark}>
                {domains.map(({ text }) => text).join(', ')}{' '}
              </BodyText>
            )}
            {withoutEmpty(definitions)
              .map((text) => capitalizeSentence(text))
              .join('')}
          </BodyText>
        )}
        {!!crossReferenceMarkers && (
          <View style={styles.markers}>
            {crossReferenceMarkers.map((text, position) => {
              const word = sense.crossReferences?.[position]?.text ?? '';
              return (
                <Fragment key={position}>
                  {wordToSearchLink(text, word, () => search(word))}
                </Fragment>
              );
            })}
          </View>
        )}
        {examples.length > 0 && (
          <View>
            <BodyText size="fine">Examples</BodyText>
            <View style={styles.examples}>
              {examples.map((example, position) => (
                <Example key={position} example={example} />
              ))}
            </View>
          </View>
        )}
        {!!subsenses?.length && (
          <Accordion
            expandWord="More definitions"
            collapseWord="Less definitions"
            style={styles.more}
          >
            {subsenses.map((subsense, position) => (
              <Sense
                key={position}
                sense={subsense}
                index={`${index}.${position + 1}`}
                search={search}
              />
            ))}
          </Accordion>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  sense: { flexDirection: 'row', gap: 8 },
  content: { flex: 1, gap: space.s },
  remark: { color: MD2Colors.green800, fontStyle: 'italic' },
  markers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { paddingHorizontal: 5, borderRadius: 4, backgroundColor: MD2Colors.blue100 },
  pressed: { backgroundColor: MD2Colors.blue200 },
  examples: { padding: space.s, borderRadius: 4, backgroundColor: MD2Colors.grey200 },
  more: { marginVertical: 10 },
});
