import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActivityStep } from '../../content/slide';
import { SpeechContainer } from './SpeechContainer';

/**
 * The lines of a conversation, alternating left and right regardless of the speaker. Memoized, so that lesson
 * progress doesn't re-render them.
 */
export const DialogContainer = memo(function DialogContainer({
  dialog = [],
}: {
  dialog?: (ActivityStep | undefined)[];
}) {
  return (
    <View style={styles.lines}>
      {dialog.map(
        (line, index) =>
          line && <SpeechContainer key={index} dialog={line} isRightSide={index % 2 === 1} />,
      )}
    </View>
  );
});

const styles = StyleSheet.create({ lines: { marginVertical: 16 } });
