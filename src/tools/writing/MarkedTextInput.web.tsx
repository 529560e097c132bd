import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { MarkedText, textLook, type MarkedTextInputProps } from './MarkedText';

/**
 * A browser's field has one look for all of its text. So its letters are clear, and the marked text
 * shines through from below; that text also gives both their height.
 */
export const MarkedTextInput = ({ pieces, ...props }: MarkedTextInputProps) => (
  <ScrollView style={textLook.fill} contentContainerStyle={styles.page}>
    <View style={styles.page}>
      <BodyText aria-hidden style={[textLook.text, styles.below]}>
        <MarkedText pieces={pieces} />
        {'\n'}
      </BodyText>
      <TextInput
        {...props}
        value={pieces.map(({ text }) => text).join('')}
        multiline
        autoCorrect={false}
        placeholderTextColor={Colors.onBackgroundGrayedOut}
        style={[textLook.text, styles.above]}
      />
    </View>
  </ScrollView>
);

/** What iPhones and iPads add on both sides within such a field; no style removes it. */
const ADDED = CSS.supports('-webkit-touch-callout', 'none') ? 3 : 0;

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  below: { whiteSpace: 'pre-wrap', overflowWrap: 'break-word' } as object,
  above: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: textLook.text.paddingHorizontal - ADDED,
    color: 'transparent',
    caretColor: Colors.onBackground,
    overflow: 'hidden',
  } as object,
});
