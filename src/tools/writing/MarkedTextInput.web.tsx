import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { fieldStyles, MarkedText, type MarkedTextInputProps } from './MarkedText';

/**
 * Browsers can't style parts of a field's text. So the field's own text is transparent, and a copy with
 * marked mistakes shows through from behind. The copy also determines the height of the field.
 */
export const MarkedTextInput = ({ pieces, ...props }: MarkedTextInputProps) => (
  <ScrollView style={fieldStyles.fill} contentContainerStyle={styles.page}>
    <View style={styles.page}>
      <BodyText aria-hidden style={[fieldStyles.text, styles.below]}>
        <MarkedText pieces={pieces} />
        {'\n'}
      </BodyText>
      <TextInput
        {...props}
        value={pieces.map(({ text }) => text).join('')}
        multiline
        autoCorrect={false}
        placeholderTextColor={Colors.onBackgroundGrayedOut}
        style={[fieldStyles.text, styles.above]}
      />
    </View>
  </ScrollView>
);

/** Pixels that iOS browsers add on both sides inside a multiline field. No style removes them. */
const IOS_PADDING = CSS.supports('-webkit-touch-callout', 'none') ? 3 : 0;

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  below: { whiteSpace: 'pre-wrap', overflowWrap: 'break-word' } as object,
  above: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: fieldStyles.text.paddingHorizontal - IOS_PADDING,
    color: 'transparent',
    caretColor: Colors.onBackground,
    overflow: 'hidden',
  } as object,
});
