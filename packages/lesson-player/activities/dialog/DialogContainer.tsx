import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActivityStep } from '../../content/slide';
import { SpeechContainer } from './SpeechContainer';

/**
 * The lines of a conversation, by turns on the left and on the right, whoever speaks. They stay as
 * they are while the lesson goes on round them.
 */
export const DialogContainer = memo(function DialogContainer({
  dialog = [],
}: {
  dialog?: (ActivityStep | undefined)[];
}) {
  return (
    <View style={styles.lines}>
      {dialog.map(
        (line, place) =>
          line && <SpeechContainer key={place} dialog={line} isRightSide={place % 2 === 1} />,
      )}
    </View>
  );
});

const styles = StyleSheet.create({ lines: { marginVertical: 16 } });
