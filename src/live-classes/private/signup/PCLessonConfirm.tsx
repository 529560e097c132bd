import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { textStyles } from '@talkvane/themes';
import { AnalyticsEvent, useAnalytics } from '../../../analytics';
import { useProfileContext } from '../../../session';
import { ThemedText, useColors } from '../../../ui';
import { LCRevampButton } from '../../cards/LCRevampButton';
import { useLiveClassContext } from '../../state/LiveClassProvider';
import { ChosenLesson, useChosenLesson } from './lesson';

/** The chosen lesson on top of the others, to be confirmed. */
export const PCLessonConfirm = ({ privateClassId }: { privateClassId: number }) => {
  const { t } = useTranslation();
  const { primaryVtBlueLight, primaryVtBlueDark } = useColors();
  const { logLFA } = useAnalytics();
  const { id: studentId } = useProfileContext().profile;
  const { signupToPrivateClass, startLessonSelection, cancelSignupWithLiveClassId } =
    useLiveClassContext();
  const lesson = useChosenLesson();

  const confirm = () => {
    // The lesson may be gone from the track since it was chosen.
    if (!lesson || !studentId) return startLessonSelection(privateClassId);
    logLFA(AnalyticsEvent.LFA_PC_BOOKED);
    return signupToPrivateClass({ lessonId: lesson.id, liveClassId: privateClassId, studentId });
  };
  return (
    <View style={styles.column}>
      <ThemedText type="onPrimary" style={styles.title}>
        {t('vtapp.studybundle.pc.confirmLesson.text')}
      </ThemedText>
      <View style={[styles.card, { backgroundColor: primaryVtBlueLight }]}>
        <ThemedText type="onPrimary" style={styles.label}>
          {t('vtapp.studybundle.pc.confirmLesson.selectedLesson')}:
        </ThemedText>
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
        onPress={() => cancelSignupWithLiveClassId(privateClassId)}
        style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
      >
        <ThemedText type="secondary" style={textStyles.section}>
          {t('cancelCaption')}
        </ThemedText>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { ...textStyles.section, textAlign: 'center', marginBottom: 20 },
  card: { alignSelf: 'stretch', alignItems: 'center', paddingTop: 20, gap: 12, borderRadius: 8 },
  label: { ...textStyles.caption, fontWeight: 'bold' },
  below: { height: 12, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  far: { opacity: 0.5 },
  button: { marginTop: 30 },
  cancel: { marginTop: 24, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.75 },
});
