import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSingleFlight } from '@talkvane/utils';
import { useLocaleTranslate } from '../../session';
import { BodyText, Colors, FontAwesomePro, PureButton, useColors } from '../../ui';
import { AnimatedRipple } from '../../live-classes/cards/AnimatedRipple';
import { useClassActions } from '../../live-classes/cards/useClassActions';
import { ChosenLesson, useChosenLesson, type StepProps } from './lesson';

const TeacherAssigned = () => {
  const { tUpperCase } = useLocaleTranslate();
  const { background, secondary } = useColors();
  return (
    <View style={[styles.tag, { backgroundColor: background }]}>
      <FontAwesomePro name="check" size={10} color={secondary} />
      <BodyText size="badge" color={Colors.primary}>
        {tUpperCase('vtapp.studybundle.pc.confirmLesson.teacherAssigned')}
      </BodyText>
    </View>
  );
};

export const PCJoinClass = ({
  privateClassId,
  selectedPrivateClassLessonId,
  joined = false,
}: StepProps & { joined?: boolean }) => {
  const { t } = useTranslation();
  const { background, secondary, primaryVtBlueLight, secondaryPacificBlueDark } = useColors();
  const { join, rejoin } = useClassActions();
  const [enter, isEntering] = useSingleFlight(() => (joined ? rejoin : join)(privateClassId));
  const lesson = useChosenLesson(selectedPrivateClassLessonId);
  return (
    <View style={styles.column}>
      <BodyText size="section" color={Colors.background} centered style={styles.title}>
        {t('vtapp.studybundle.gc.joinClassMsg')}
      </BodyText>
      <View style={[styles.card, { backgroundColor: primaryVtBlueLight }, !lesson && styles.roomy]}>
        <View style={lesson && styles.onEdge}>
          <TeacherAssigned />
        </View>
        {lesson && <ChosenLesson lesson={lesson} />}
      </View>
      <View style={[styles.shadow, { backgroundColor: secondaryPacificBlueDark }]} />
      <PureButton rounded color={secondary} loading={isEntering} onPress={enter}>
        <View style={styles.inButton}>
          <View style={[styles.dot, { backgroundColor: background }]}>
            <AnimatedRipple size={8} color={background} />
            <AnimatedRipple size={8} color={background} delay={800} />
          </View>
          <BodyText size="section" color={Colors.background}>
            {joined
              ? t('vtapp.studybundle.gc.rejoinClassBtn')
              : t('privateClasses.joinClassDialog.buttons.join')}
          </BodyText>
        </View>
      </PureButton>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: 30 },
  card: { alignSelf: 'stretch', alignItems: 'center', gap: 12, borderRadius: 8, zIndex: 1 },
  roomy: { paddingVertical: 40 },
  onEdge: { marginTop: -8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
  },
  shadow: {
    alignSelf: 'stretch',
    height: 14,
    marginTop: -7,
    marginBottom: 30,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  inButton: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
