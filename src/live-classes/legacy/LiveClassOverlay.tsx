import type { ComponentProps, ReactNode } from 'react';
import { TapGuard } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSingleFlight } from '@talkvane/utils';
import { BodyText, Colors, FontAwesomePro, FontAwesomeProLight, useColors } from '../../ui';
import { cardStep } from '../cards/card-step';
import { LCRevampButton } from '../cards/LCRevampButton';
import {
  LiveClassSubType,
  type LiveClassesStatus,
  type LiveClassStatusType,
} from '../data/live-class';

const LiveClassButton = (props: ComponentProps<typeof LCRevampButton>) => (
  <LCRevampButton size={14} {...props} />
);

const LiveClassCardLocked = ({ lockedMessage }: { lockedMessage: string }) => {
  const { primary, onPrimary } = useColors();
  return (
    <View style={styles.overlay}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: primary, opacity: 0.75 }]} />
      <FontAwesomePro name="lock" size={30} color={onPrimary} />
      <BodyText size="small" color={Colors.onPrimary} centered bold>
        {lockedMessage}
      </BodyText>
    </View>
  );
};

/** A message with the buttons that are passed as children, or with a spinner if there are none. */
const MessageOverlay = ({ message, children }: { message: string; children?: ReactNode }) => {
  const { primary, primaryLight } = useColors();
  return (
    <TapGuard style={[styles.overlay, { backgroundColor: primaryLight }]}>
      <View style={!!children && styles.middle}>
        <BodyText size="caption" centered>
          {message}
        </BodyText>
      </View>
      {children ?? <ActivityIndicator size="small" color={primary} />}
    </TapGuard>
  );
};

type PressProps = { onPress: () => unknown };

const LiveClassCardJoined = ({ onPress }: PressProps) => {
  const { t } = useTranslation();
  return (
    <MessageOverlay message={t('studybundle.liveClasses.rejoinMessage')}>
      <LiveClassButton onPress={onPress}>
        {t('studybundle.liveClasses.rejoinButton')}
      </LiveClassButton>
    </MessageOverlay>
  );
};

const LiveClassCardReady = ({ onPress }: PressProps) => {
  const { t } = useTranslation();
  return (
    <MessageOverlay message={t('studybundle.liveClasses.joinMessage')}>
      <LiveClassButton onPress={onPress}>{t('studybundle.liveClasses.joinLink')}</LiveClassButton>
    </MessageOverlay>
  );
};

const LiveClassCardSignedUp = () => (
  <MessageOverlay message={useTranslation().t('studybundle.liveClasses.assignTeacher')} />
);

const LiveClassCardSignupAvailable = ({ onPress }: PressProps) => {
  const { t } = useTranslation();
  return (
    <View style={[styles.overlay, styles.low]}>
      <LiveClassButton onPress={onPress}>
        {t('studybundle.liveClasses.signUpButton')}
      </LiveClassButton>
    </View>
  );
};

const LiveClassCardSignupConfirm = ({
  onPress,
  onCancel,
}: PressProps & { onCancel: () => unknown }) => {
  const { t } = useTranslation();
  const { onBackgroundAlt } = useColors();
  const [confirm, isBooking] = useSingleFlight(onPress);
  return (
    <MessageOverlay message={t('studybundle.liveClasses.confirmation.line')}>
      <LiveClassButton onPress={confirm}>
        {t('studybundle.liveClasses.confirmation.requestClass')}
      </LiveClassButton>
      {!isBooking && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('buttons.CANCEL')}
          onPress={onCancel}
          style={styles.cancel}
        >
          <FontAwesomeProLight name="times" size={18} color={onBackgroundAlt} />
        </Pressable>
      )}
    </MessageOverlay>
  );
};

export type OverlayProps = {
  type?: string | null;
  /** The overall status of all classes. */
  status?: LiveClassesStatus;
  itemStatus?: LiveClassStatusType | null;
  onSignup?: () => unknown;
  onSignupConfirm?: () => unknown;
  onSignupCancel?: () => unknown;
  onJoin?: () => unknown;
  onRejoin?: () => unknown;
};

const noop = () => {};

/** The student's next step with a class, on top of its image. */
export const LiveClassOverlay = ({
  status,
  itemStatus,
  type,
  onSignup = noop,
  onSignupConfirm = noop,
  onSignupCancel = noop,
  onJoin = noop,
  onRejoin = noop,
}: OverlayProps) => {
  const { t } = useTranslation();
  switch (cardStep(status, itemStatus)) {
    case 'complete':
      return (
        <LiveClassCardLocked
          lockedMessage={t(
            type === LiveClassSubType.PRIVATE
              ? 'privateClasses.completedMessage'
              : 'groupClasses.completedMessage',
          )}
        />
      );
    case 'taken':
      return (
        <LiveClassCardLocked lockedMessage={t('studybundle.liveClasses.registerLockMessage')} />
      );
    case 'locked':
      return <LiveClassCardLocked lockedMessage={t('studybundle.liveClasses.enrollLockMessage')} />;
    case 'rejoin':
      return <LiveClassCardJoined onPress={onRejoin} />;
    case 'join':
      return <LiveClassCardReady onPress={onJoin} />;
    case 'teacher':
      return <LiveClassCardSignedUp />;
    case 'confirm':
      return <LiveClassCardSignupConfirm onPress={onSignupConfirm} onCancel={onSignupCancel} />;
    case 'signup':
      return <LiveClassCardSignupAvailable onPress={onSignup} />;
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 15,
  },
  middle: { flexGrow: 1, justifyContent: 'center' },
  low: { justifyContent: 'flex-end' },
  cancel: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
