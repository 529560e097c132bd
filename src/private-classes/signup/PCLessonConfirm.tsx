import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSingleFlight } from '@talkvane/utils';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';
import { BodyText, Colors, useColors } from '../../ui';
import { LCRevampButton } from '../../live-classes/cards/LCRevampButton';
import { useLiveClassContext } from '../../live-classes/state/LiveClassProvider';
import { ChosenLesson, useChosenLesson, type StepProps } from './lesson';

/** Shows the chosen lesson on top of a stack of cards, and asks the student to confirm it. */
export const PCLessonConfirm = ({ privateClassId, selectedPrivateClassLessonId }: StepProps) => {
  const { t } = useTranslation();
  const { primaryVtBlueLight, primaryVtBlueDark } = useColors();
  const { logLFA } = useAnalytics();
  const { id: studentId } = useProfileContext().profile;
  const { signupToPrivateClass, startLessonSelection, cancelSignupWithLiveClassId } =
    useLiveClassContext();
  const lesson = useChosenLesson(selectedPrivateClassLessonId);

  const [confirm, isBooking] = useSingleFlight(() => {
    // Lets the student choose again if the chosen lesson has been removed from the track.
    if (!lesson || !studentId) return startLessonSelection(privateClassId);
    logLFA(AnalyticsEvent.LFA_PC_BOOKED);
    return signupToPrivateClass({ lessonId: lesson.id, liveClassId: privateClassId, studentId });
  });
  return (
    <View style={styles.column}>
      <BodyText size="section" color={Colors.onPrimary} centered style={styles.title}>
        {t('vtapp.studybundle.pc.confirmLesson.text')}
      </BodyText>
      <View style={[styles.card, { backgroundColor: primaryVtBlueLight }]}>
        <BodyText size="caption" color={Colors.onPrimary} bold>
          {t('vtapp.studybundle.pc.confirmLesson.selectedLesson')}:
        </BodyText>
        <ChosenLesson lesson={lesson} />
      </View>
      <View style={[styles.below, { backgroundColor: primaryVtBlueDark, width: '90%' }]} />
      <View
        style={[styles.below, { backgroundColor: primaryVtBlueDark, width: '80%' }, styles.far]}
      />
      <View style={styles.button}>
        <LCRevampButton size={20} onPress={confirm}>
          {t('vtapp.studybundle.pc.confirmLesson.button')}
        </LCRevampButton>
      </View>
      <Pressable
        accessibilityRole="button"
        disabled={isBooking}
        onPress={() => cancelSignupWithLiveClassId(privateClassId)}
        style={({ pressed }) => [
          styles.cancel,
          pressed && styles.pressed,
          isBooking && styles.waiting,
        ]}
      >
        <BodyText size="section" color={Colors.secondary}>
          {t('cancelCaption')}
        </BodyText>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: 20 },
  card: { alignSelf: 'stretch', alignItems: 'center', paddingTop: 20, gap: 12, borderRadius: 8 },
  below: { height: 12, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  far: { opacity: 0.5 },
  button: { marginTop: 30 },
  cancel: { marginTop: 24, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.75 },
  waiting: { opacity: 0.4 },
});
