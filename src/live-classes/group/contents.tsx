import type { ReactNode } from 'react';
import { TapGuard } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAnnounced } from '@talkvane/platform';
import { useSingleFlight } from '@talkvane/utils';
import { useLocaleTranslate } from '../../session';
import { BodyText, Colors, FontAwesomeProSolid, useColors } from '../../ui';
import { AnimatedRipple } from '../cards/AnimatedRipple';
import { SignupCounter } from '../cards/LCRevampCounter';
import { LCRevampButton } from '../cards/LCRevampButton';
import type { LiveClass } from '../data/live-class';
import { useOpenClassSlides } from '../useOpenClassSlides';

// The lower part of a group class's card, with a message and buttons for each step.

type ClassProps = { liveClass: LiveClass };

const LiveClassRevampSlidesButton = ({ liveClass: { documentLink, title } }: ClassProps) => {
  const { t } = useTranslation();
  const { openClassSlides } = useOpenClassSlides();
  if (!documentLink) return null;
  return (
    <BodyText
      role="link"
      color={Colors.secondary}
      style={styles.slides}
      onPress={() => openClassSlides(documentLink, title)}
    >
      {`${t('studybundle.liveClasses.viewClassSlides')} »`}
    </BodyText>
  );
};

const LiveClassRevampDivider = () => (
  <View style={[styles.divider, { backgroundColor: useColors().lightBackground }]} />
);

const Divided = ({ children }: { children: ReactNode }) => (
  <View style={styles.divided}>
    <LiveClassRevampDivider />
    <View style={[styles.content, styles.middle]}>{children}</View>
  </View>
);

const Message = ({
  children,
  size = 'small',
}: {
  children: string;
  size?: 'label' | 'small' | 'row';
}) => (
  <BodyText size={size} bold centered style={styles.message}>
    {children}
  </BodyText>
);

export const LiveClassRevampMessageContent = ({
  message,
  liveClass,
}: { message: string } & Partial<ClassProps>) => (
  <View style={styles.content}>
    <View style={[styles.box, { backgroundColor: useColors().surface }]}>
      <Message>{message}</Message>
    </View>
    {liveClass && <LiveClassRevampSlidesButton liveClass={liveClass} />}
  </View>
);

export const LiveClassRevampAssigningTeacherContent = () => {
  const { t } = useTranslation();
  const { lightBackground, borderAlternative, onBackgroundAlt } = useColors();
  const message = t('vtapp.studybundle.gc.assigningTeacher');
  useAnnounced(message);
  return (
    <Divided>
      <View
        style={[styles.badge, { backgroundColor: lightBackground, borderColor: borderAlternative }]}
      >
        <AnimatedRipple />
        <AnimatedRipple delay={1000} />
        <FontAwesomeProSolid name="user" size={10} color={onBackgroundAlt} />
      </View>
      <BodyText size="small" aria-live="polite" centered>
        {message}
      </BodyText>
    </Divided>
  );
};

export const LiveClassRevampAwaitingContent = ({ liveClass }: ClassProps) => {
  const { t } = useTranslation();
  return (
    <Divided>
      <Message>{t('vtapp.studybundle.gc.nextClassMsg')}</Message>
      <SignupCounter />
      <LiveClassRevampSlidesButton liveClass={liveClass} />
    </Divided>
  );
};

type PressProps = { onPress: () => unknown };

export const LiveClassRevampSignupContent = ({ liveClass, onPress }: ClassProps & PressProps) => {
  const { t } = useTranslation();
  return (
    <Divided>
      <View style={styles.row}>
        <Message size="label">{t('vtapp.studybundle.gc.signupMsg')}</Message>
        <SignupCounter />
      </View>
      <LCRevampButton onPress={onPress}>{t('vtapp.studybundle.gc.signupBtn')}</LCRevampButton>
      <LiveClassRevampSlidesButton liveClass={liveClass} />
    </Divided>
  );
};

type ConfirmProps = { onConfirm: () => unknown; onCancel: () => unknown };

export const LiveClassRevampSignupConfirmationContent = ({ onConfirm, onCancel }: ConfirmProps) => {
  const { t, tCapitalizeFirstWord } = useLocaleTranslate();
  const [confirm, isBooking] = useSingleFlight(onConfirm);
  return (
    <Divided>
      <Message size="row">{t('vtapp.studybundle.gc.signupConfirmationMsg')}</Message>
      <TapGuard style={styles.row}>
        <LCRevampButton type="text" onPress={isBooking ? undefined : onCancel}>
          {tCapitalizeFirstWord('buttons.CANCEL')}
        </LCRevampButton>
        <LCRevampButton onPress={confirm}>
          {t('vtapp.studybundle.gc.signupConfirmationBtn')}
        </LCRevampButton>
      </TapGuard>
    </Divided>
  );
};

export const LiveClassRevampJoinClassContent = ({
  liveClass,
  hasAlreadyJoined = false,
  onPress,
}: ClassProps & PressProps & { hasAlreadyJoined?: boolean }) => {
  const { t } = useTranslation();
  return (
    <Divided>
      <Message>
        {t(
          hasAlreadyJoined
            ? 'vtapp.studybundle.gc.rejoinClassMsg'
            : 'vtapp.studybundle.gc.joinClassMsg',
        )}
      </Message>
      <LCRevampButton onPress={onPress}>
        {t(
          hasAlreadyJoined
            ? 'vtapp.studybundle.gc.rejoinClassBtn'
            : 'vtapp.studybundle.gc.joinClassBtn',
        )}
      </LCRevampButton>
      <LiveClassRevampSlidesButton liveClass={liveClass} />
    </Divided>
  );
};

const styles = StyleSheet.create({
  divided: { flexGrow: 1, gap: 12 },
  content: { alignItems: 'center', gap: 12 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  divider: { height: 1, marginTop: 16 },
  box: { alignSelf: 'stretch', marginTop: 16, padding: 16, borderRadius: 8 },
  message: { flexShrink: 1 },
  slides: {
    paddingVertical: 4,
    fontStyle: 'italic',
    textDecorationLine: 'underline',
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  badge: {
    width: 32,
    height: 32,
    margin: 8,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
