import { useAtomValue } from 'jotai';
import type { PropsWithChildren } from 'react';
import { Portal } from 'react-native-paper';
import { Languages, LessonPlayerProvider, type LessonPlayerConfig } from '@talkvane/lesson-player';
import { useShallowMemo } from '@talkvane/utils';
import { environmentAtom, useConfigContext } from '../config';
import { useReferralProgram } from '../referral/useReferralProgram';
import { useLoginContext, useOwnAvatar, useProfileContext } from '../session';

const isBeginner = (level?: number | string | null) =>
  level != null && level !== '' && Number(level) < 2;

/** Passes the student's data and the app's settings to the lesson player, and keeps them up to date. */
export default function LessonPlayerWrapper({ children }: PropsWithChildren) {
  const environment = useAtomValue(environmentAtom);
  const { soundEffectsEnabled, centrosModeEnabled, preferredLang } = useConfigContext();
  const { user } = useLoginContext();
  const { profile } = useProfileContext();
  const avatar = useOwnAvatar();
  const { isElligible, localizedBonusAmount } = useReferralProgram();

  const studentInfo = useShallowMemo({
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
      {/* Hosts portals inside the provider, so that dialogs and menus can read the student's data, too. */}
      <Portal.Host>{children}</Portal.Host>
    </LessonPlayerProvider>
  );
}
