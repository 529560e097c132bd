import { corner, shadow, space } from '@talkvane/themes';
import { Image, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Colors, Heading, PillButton, SpringIn } from '../../../ui';
import { ActivityActionButton, FullscreenConfeti, PartyPopper } from '../../../ui/activity';

/** The end of one article. */
export const QuestionsCompletedView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <FullscreenConfeti />
    <Heading level="display">Congratulations!</Heading>
    <PillButton title="Go to the article list" onPress={onPress} style={styles.button} />
  </View>
);

type Props = {
  title: string;
  /** The activity's own, as the student knows it from its card. */
  picture?: string;
  onContinue: () => void;
};

/** The end of a whole activity. */
export const CompletedActivity = ({ title, picture, onContinue }: Props) => (
  <View style={styles.page}>
    <FullscreenConfeti />
    <View style={styles.middle}>
      <SpringIn style={styles.prize}>
        {!!picture && <Image aria-hidden source={{ uri: picture }} style={styles.picture} />}
        <View style={!!picture && styles.seal}>
          <PartyPopper />
        </View>
      </SpringIn>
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
  prize: { alignItems: 'center', marginBottom: space.s },
  picture: {
    width: 240,
    height: 180,
    borderRadius: corner.card,
    backgroundColor: Colors.primaryLight,
    ...shadow.card,
  },
  // It is stuck on the picture's lower edge.
  seal: {
    marginTop: -45,
    padding: space.m,
    borderRadius: corner.pill,
    backgroundColor: Colors.background,
    ...shadow.card,
  },
  text: { marginTop: space.s, textAlign: 'center' },
});
