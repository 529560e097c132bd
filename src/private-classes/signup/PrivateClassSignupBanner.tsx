import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { isWebPlatform, useMotion } from '@talkvane/themes';
import { useEffect, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import type { HomeParams } from '../../home/routes';
import { HomeSectionType } from '../../home/section-type';
import { Colors, Heading, useColors } from '../../ui';
import { LiveClassStatusType } from '../../live-classes/data/live-class';
import { bannerPlace, PrivateClassCardBackground, PrivateClassIcon } from '../banner/frame';
import { PCAssigningTeacher } from './PCAssigningTeacher';
import { PCJoinClass } from './PCJoinClass';
import { PCLessonConfirm } from './PCLessonConfirm';
import { PCLessonSelection } from './PCLessonSelection';

type Step = Exclude<LiveClassStatusType, 'LOCKED' | 'COMPLETE'>;

const steps: Record<Step, (privateClassId: number) => ReactNode> = {
  [LiveClassStatusType.SIGNUP_LESSON_SELECTION]: (id) => <PCLessonSelection privateClassId={id} />,
  [LiveClassStatusType.SIGNUP_CONFIRM]: (id) => <PCLessonConfirm privateClassId={id} />,
  [LiveClassStatusType.SIGNED_UP]: () => <PCAssigningTeacher />,
  [LiveClassStatusType.READY]: (id) => <PCJoinClass privateClassId={id} />,
  [LiveClassStatusType.JOINED]: (id) => <PCJoinClass joined privateClassId={id} />,
};

type Props = { status: Step; privateClassId: number };

const PCSignupContent = ({ status, privateClassId }: Props) => steps[status](privateClassId);

export const isSignupStep = (status: LiveClassStatusType | null | undefined): status is Step =>
  !!status && status in steps;

/** These two differ so much in height that what follows a press would lie out of sight. */
const asksStudent = (status: Step) =>
  status === LiveClassStatusType.SIGNUP_LESSON_SELECTION ||
  status === LiveClassStatusType.SIGNUP_CONFIRM;

/** One step gives way to the next softly: they look so different that a cut would startle. */
const Arriving = ({ children }: { children: ReactNode }) => {
  const { enter } = useMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: enter,
      useNativeDriver: !isWebPlatform,
    }).start();
  }, [opacity, enter]);
  return <Animated.View style={[styles.step, { opacity }]}>{children}</Animated.View>;
};

/** Takes the student from the choice of a lesson into the class. */
export const PrivateClassSignupBanner = ({ status, privateClassId }: Props) => {
  const { t } = useTranslation();
  const { secondaryPacificBlueDark } = useColors();
  const { setParams } = useNavigation<NavigationProp<HomeParams, 'Home'>>();
  useEffect(() => {
    if (asksStudent(status)) setParams({ goToSection: HomeSectionType.LIVECLASS });
  }, [status, setParams]);
  return (
    <View style={bannerPlace}>
      <PrivateClassCardBackground style={styles.content}>
        <Heading level="section" aria-level={3} color={Colors.background} centred>
          {t('progress.privateClasses')}
        </Heading>
        <View style={[styles.divider, { backgroundColor: secondaryPacificBlueDark }]} />
        <Arriving key={status}>
          <PCSignupContent status={status} privateClassId={privateClassId} />
        </Arriving>
      </PrivateClassCardBackground>
      <View pointerEvents="none" style={styles.icon}>
        <PrivateClassIcon />
      </View>
    </View>
  );
};

/** The height of the steps after the choice, so that nothing jumps while a teacher is found. */
const HEIGHT = 482;

const styles = StyleSheet.create({
  icon: { position: 'absolute', top: 4, left: 0, right: 0, alignItems: 'center' },
  content: { paddingTop: 36, paddingHorizontal: 16, paddingBottom: 30, minHeight: HEIGHT },
  step: { flexGrow: 1, justifyContent: 'center' },
  divider: { height: 0.2, marginTop: 20, marginBottom: 20 },
});
