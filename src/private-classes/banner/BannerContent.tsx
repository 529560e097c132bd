import { useTranslation } from 'react-i18next';
import { BodyText, Colors } from '../../ui';
import { SignupCounter } from '../../live-classes/cards/LCRevampCounter';
import { LCRevampButton } from '../../live-classes/cards/LCRevampButton';
import {
  LiveClassesStatus,
  LiveClassStatusType,
  type LiveClass,
} from '../../live-classes/data/live-class';
import { useLiveClassContext } from '../../live-classes/state/LiveClassProvider';

type Status = LiveClassStatusType | null | undefined;

export const isTaken = (globalStatus: LiveClassesStatus) =>
  globalStatus === LiveClassesStatus.JOINED ||
  globalStatus === LiveClassesStatus.CLASS_READY ||
  globalStatus === LiveClassesStatus.SIGNED_UP;

const Countdown = ({ onSignupPress }: { onSignupPress?: () => void }) => {
  const { t } = useTranslation();
  return (
    <>
      <BodyText color={Colors.borderAlternative} bold centred>
        {t(onSignupPress ? 'vtapp.studybundle.gc.signupMsg' : 'vtapp.studybundle.gc.nextClassMsg')}
      </BodyText>
      <SignupCounter size="large" theme="dark" showLetterBackground={false} />
      {onSignupPress && (
        <LCRevampButton size={24} onPress={onSignupPress}>
          {t('vtapp.studybundle.gc.signupBtn')}
        </LCRevampButton>
      )}
    </>
  );
};

/** What stands on the picture: the time to the sign-up, its button, or why there is none. */
export const BannerContent = ({ liveClass, status }: { liveClass: LiveClass; status: Status }) => {
  const { t } = useTranslation();
  const { state, startLessonSelection } = useLiveClassContext();
  const message = (text: string) => (
    <BodyText size="section" color={Colors.onPrimary} centred>
      {text}
    </BodyText>
  );
  if (status === LiveClassStatusType.COMPLETE) {
    return message(t('vtapp.studybundle.pc.outOfCredits'));
  }
  if (status || isTaken(state.status)) return message(t('vtapp.studybundle.gc.lockedMessage'));
  const isOpen = state.status === LiveClassesStatus.SIGNUP_AVAILABLE;
  return (
    <Countdown onSignupPress={isOpen ? () => startLessonSelection(liveClass.id) : undefined} />
  );
};
