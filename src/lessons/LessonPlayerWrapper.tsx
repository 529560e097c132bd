import { useAtomValue } from 'jotai';
import type { PropsWithChildren } from 'react';
import { Portal } from 'react-native-paper';
import { Languages, LessonPlayerProvider, type LessonPlayerConfig } from '@talkvane/lesson-player';
import { useSteady } from '@talkvane/utils';
import { environmentAtom, useConfigContext } from '../config';
import { useReferralProgram } from '../referral/useReferralProgram';
import { useLoginContext, useOwnAvatar, useProfileContext } from '../session';

/** A level that isn't known is no beginner's. */
const isBeginner = (level?: number | string | null) =>
  level != null && level !== '' && Number(level) < 2;

/** Tells the lesson player about the student and the app's settings, and keeps it told. */
export default function LessonPlayerWrapper({ children }: PropsWithChildren) {
  const environment = useAtomValue(environmentAtom);
  const { soundEffectsEnabled, centrosModeEnabled, preferredLang } = useConfigContext();
  const { user } = useLoginContext();
  const { profile } = useProfileContext();
  const avatar = useOwnAvatar();
  const { isElligible, localizedBonusAmount } = useReferralProgram();

  const studentInfo = useSteady({
    id: user?.id ?? '',
    name: [profile.firstName, profile.lastName].filter(Boolean).join(' '),
    image: avatar,
    contactId: profile.contactId,
  });
  const config: LessonPlayerConfig = {
    environment,
    preferredLang,
    ...(user && {
      isTranslationButtonEnabled: profile.preferredLang !== Languages.EN,
      showTranslationButton: isBeginner(profile.levelNum),
      areSoundEffectsEnabled: soundEffectsEnabled,
      centrosModeEnabled,
      referralMessageElligible: isElligible,
      referralBonusAmount: localizedBonusAmount,
      studentInfo,
    }),
  };

  return (
    <LessonPlayerProvider config={config}>
      {/* What opens above the screens still reads the student's data. */}
      <Portal.Host>{children}</Portal.Host>
    </LessonPlayerProvider>
  );
}
