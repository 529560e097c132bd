import { corner, space } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Heading, PillButton } from '../../../ui';
import { ActivityActionButton, FullscreenConfeti } from '../../../ui/activity';

/** The end of one article. */
export const QuestionsCompletedView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <FullscreenConfeti />
    <Heading level="display">Congratulations!</Heading>
    <PillButton title="Go to the article list" onPress={onPress} style={styles.button} />
  </View>
);

/** The end of a whole activity. */
export const CompletedActivity = ({
  title,
  onContinue,
}: {
  title: string;
  onContinue: () => void;
}) => (
  <View style={styles.page}>
    <FullscreenConfeti />
    <View style={styles.middle}>
      <BodyText size="emoji">🎉</BodyText>
      <Heading level="display">Congratulations!</Heading>
      <BodyText style={styles.text}>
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
    borderRadius: corner.card,
    borderWidth: 3,
    borderColor: MD2Colors.grey200,
    overflow: 'hidden',
  },
  button: { marginTop: 25 },
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.m },
  text: { marginTop: space.s, textAlign: 'center' },
});
