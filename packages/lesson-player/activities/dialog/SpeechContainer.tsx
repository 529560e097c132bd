import { StyleSheet, View } from 'react-native';
import { ThemedText2 } from '../../pieces';
import type { ActivityStep } from '../../content/slide';
import { useDevice } from '../../frame';
import { useColors } from '../../provider';
import { Avatar } from './Avatar';
import { SpeechBalloon } from './SpeechBalloon';

export const SpeechContainer = ({
  dialog: { speaker, line, lineTranslation },
  isRightSide = false,
}: {
  dialog: ActivityStep;
  isRightSide?: boolean;
}) => {
  const colors = useColors();
  const { isDesktop } = useDevice();
  return (
    <View
      style={[styles.row, isRightSide ? styles.right : styles.left, isDesktop && styles.desktop]}
    >
      <Avatar
        color={isRightSide ? colors.vtAppSecondary : colors.primary}
        size={isDesktop ? 50 : 40}
      />
      <View style={[styles.column, { alignItems: isRightSide ? 'flex-end' : 'flex-start' }]}>
        <ThemedText2 fontSize={14} fontWeightStyle="bold" style={styles.speaker}>
          {speaker}
        </ThemedText2>
        <SpeechBalloon
          line={line}
          lineTranslation={lineTranslation}
          isRightSide={isRightSide}
          fontSize={isDesktop ? 18 : 16}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', marginVertical: 8, gap: 12 },
  left: { flexDirection: 'row', alignSelf: 'flex-start' },
  right: { flexDirection: 'row-reverse', alignSelf: 'flex-end' },
  desktop: { maxWidth: '80%' },
  column: { flex: 1 },
  speaker: { marginBottom: 4 },
});
