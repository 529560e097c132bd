import { radii, space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Heading, PillButton } from '../../../ui';
import { ActivityActionButton, ConfetiIcon, FullscreenConfeti } from '../../../ui/activity';

/** Congratulates the student after the last question of an article. */
export const QuestionsCompletedView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <FullscreenConfeti />
    <Heading level="outcome">Congratulations!</Heading>
    <PillButton title="Go to the article list" onPress={onPress} style={styles.button} />
  </View>
);

type Props = { title: string; onContinue: () => void };

/** Congratulates the student after a whole activity. */
export const CompletedActivity = ({ title, onContinue }: Props) => (
  <View style={styles.page}>
    <View style={styles.sky}>
      <FullscreenConfeti />
    </View>
    <View style={styles.middle}>
      <ConfetiIcon />
      <Heading level="outcome">Congratulations!</Heading>
      <BodyText centered>
        You completed <BodyText bold>{title}</BodyText>
      </BodyText>
    </View>
    <ActivityActionButton title="Continue" onPress={onContinue} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingVertical: 45,
    paddingHorizontal: space.m,
    borderRadius: radii.card,
    borderWidth: 3,
    borderColor: MD2Colors.grey200,
    overflow: 'hidden',
  },
  button: { marginTop: 25 },
  page: { flex: 1 },
  sky: { ...StyleSheet.absoluteFill, bottom: '31%' },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
  },
});
