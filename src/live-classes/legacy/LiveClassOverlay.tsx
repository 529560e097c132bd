import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { BodyText, Colors, FontAwesomePro, FontAwesomeProLight, useColors } from '../../ui';
import { cardStep } from '../cards/card-step';
import { LCRevampButton } from '../cards/LCRevampButton';
import {
  LiveClassSubType,
  type LiveClassesStatus,
  type LiveClassStatusType,
} from '../data/live-class';

const LockOverlay = ({ message }: { message: string }) => {
  const { primary, onPrimary } = useColors();
  return (
    <View style={styles.overlay}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: primary, opacity: 0.75 }]} />
      <FontAwesomePro name="lock" size={30} color={onPrimary} />
      <BodyText size="small" color={Colors.onPrimary} centred bold>
        {message}
      </BodyText>
    </View>
  );
};

/** Without anything to press there is something to wait for. */
const MessageOverlay = ({ message, children }: { message: string; children?: ReactNode }) => {
  const { primary, primaryLight } = useColors();
  return (
    <View style={[styles.overlay, { backgroundColor: primaryLight }]}>
      <View style={!!children && styles.middle}>
        <BodyText size="caption" centred>
          {message}
        </BodyText>
      </View>
      {children ?? <ActivityIndicator size="small" color={primary} />}
    </View>
  );
};

export type OverlayProps = {
  type?: string | null;
  /** The status of all classes together. */
  status?: LiveClassesStatus;
  itemStatus?: LiveClassStatusType | null;
  onSignup?: () => unknown;
  onSignupConfirm?: () => unknown;
  onSignupCancel?: () => unknown;
  onJoin?: () => unknown;
  onRejoin?: () => unknown;
};

const nothing = () => {};

/** What the student can do about a class, over its picture. */
export const LiveClassOverlay = ({
  status,
  itemStatus,
  type,
  onSignup = nothing,
  onSignupConfirm = nothing,
  onSignupCancel = nothing,
  onJoin = nothing,
  onRejoin = nothing,
}: OverlayProps) => {
  const { t } = useTranslation();
  const { onBackgroundAlt } = useColors();
  switch (cardStep(status, itemStatus)) {
    case 'complete':
      return (
        <LockOverlay
          message={t(
            type === LiveClassSubType.PRIVATE
              ? 'privateClasses.completedMessage'
              : 'groupClasses.completedMessage',
          )}
        />
      );
    case 'taken':
      return <LockOverlay message={t('studybundle.liveClasses.registerLockMessage')} />;
    case 'locked':
      return <LockOverlay message={t('studybundle.liveClasses.enrollLockMessage')} />;
    case 'rejoin':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.rejoinMessage')}>
          <LCRevampButton onPress={onRejoin}>
            {t('studybundle.liveClasses.rejoinButton')}
          </LCRevampButton>
        </MessageOverlay>
      );
    case 'join':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.joinMessage')}>
          <LCRevampButton onPress={onJoin}>{t('studybundle.liveClasses.joinLink')}</LCRevampButton>
        </MessageOverlay>
      );
    case 'teacher':
      return <MessageOverlay message={t('studybundle.liveClasses.assignTeacher')} />;
    case 'confirm':
      return (
        <MessageOverlay message={t('studybundle.liveClasses.confirmation.line')}>
          <LCRevampButton onPress={onSignupConfirm}>
            {t('studybundle.liveClasses.confirmation.requestClass')}
          </LCRevampButton>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('buttons.CANCEL')}
            onPress={onSignupCancel}
            style={styles.cancel}
          >
            <FontAwesomeProLight name="times" size={18} color={onBackgroundAlt} />
          </Pressable>
        </MessageOverlay>
      );
    case 'signup':
      return (
        <View style={[styles.overlay, styles.low]}>
          <LCRevampButton onPress={onSignup}>
            {t('studybundle.liveClasses.signUpButton')}
          </LCRevampButton>
        </View>
      );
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
