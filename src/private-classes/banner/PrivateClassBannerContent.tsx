import { useTranslation } from 'react-i18next';
import { BodyText, Colors } from '../../ui';
import { SignupCounter } from '../../live-classes/cards/LCRevampCounter';
import { LCRevampButton } from '../../live-classes/cards/LCRevampButton';
import { LiveClassesStatus, LiveClassStatusType } from '../../live-classes/data/live-class';
import { useLiveClassContext } from '../../live-classes/state/LiveClassProvider';

type CountdownProps = { isSignupAvailable?: boolean; onSignupPress: () => void };

const PrivateClassCountdownContent = ({
  isSignupAvailable = false,
  onSignupPress,
}: CountdownProps) => {
  const { t } = useTranslation();
  return (
    <>
      <BodyText color={Colors.borderAlternative} bold centered>
        {t(
          isSignupAvailable
            ? 'vtapp.studybundle.gc.signupMsg'
            : 'vtapp.studybundle.gc.nextClassMsg',
        )}
      </BodyText>
      <SignupCounter size="large" theme="dark" showLetterBackground={false} />
      {isSignupAvailable && (
        <LCRevampButton size={24} onPress={onSignupPress}>
          {t('vtapp.studybundle.gc.signupBtn')}
        </LCRevampButton>
      )}
    </>
  );
};

const PrivateClassMessageContent = ({ message }: { message: string }) => (
  <BodyText size="section" color={Colors.onPrimary} centered>
    {message}
  </BodyText>
);

type Props = { status?: LiveClassStatusType | null; isLocked: boolean };

/** The countdown to the sign-up, the sign-up button, or the reason why there is none. */
export const PrivateClassBannerContent = ({ status, isLocked }: Props) => {
  const { t } = useTranslation();
  const { state, privateClasses, startLessonSelection } = useLiveClassContext();
  if (status === LiveClassStatusType.COMPLETE) {
    return <PrivateClassMessageContent message={t('vtapp.studybundle.pc.outOfCredits')} />;
  }
  if (isLocked) {
    return <PrivateClassMessageContent message={t('vtapp.studybundle.gc.lockedMessage')} />;
  }
  return (
    <PrivateClassCountdownContent
      isSignupAvailable={state.status === LiveClassesStatus.SIGNUP_AVAILABLE}
      onSignupPress={() => startLessonSelection(privateClasses[0].id)}
    />
  );
};
