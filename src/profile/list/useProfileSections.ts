import { useNavigation } from '@react-navigation/native';
import { openPage } from '@talkvane/components';
import { showAlert } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';
import { useIsGamificationEnabled } from '../../gamification';
import { ActivitiesRoute } from '../../lessons/routes';
import { useLocaleDate } from '../../session/useLocaleDate';
import { RootRoute, type NavigationWithin } from '../../navigation/routes';
import { useLoginContext, useProfileContext } from '../../session';
import type { GlyphName } from '../../ui';
import { ProfileRoute, type ProfileParams } from '../routes';
import { SectionItemButtonType, type ProfileSection, type ProfileSectionItem } from './item';
import { isStaff, monthOf } from './profile-facts';

const button = (title: string, action: () => void, icon?: GlyphName): ProfileSectionItem => ({
  type: SectionItemButtonType.Button,
  title,
  action,
  icon,
});

type Place = keyof ProfileParams | (typeof RootRoute)['GAME_RULES' | 'EOL_EXAM'];

/** Gives what a press does that only opens a screen. */
const useOpening = () => {
  const navigation = useNavigation<NavigationWithin<ProfileParams>>();
  return (place: Place) => () => navigation.navigate(place);
};

const useProfileInfoSection = (): ProfileSection => {
  const opening = useOpening();
  const { profile } = useProfileContext();
  const { formatDate } = useLocaleDate();
  const month = monthOf(profile.activationDate);
  const name = [profile.firstName, profile.lastName].filter(Boolean).join(' ');
  return {
    data: [
      {
        type: SectionItemButtonType.ProfileInfo,
        title: name,
        name,
        personId: profile.id,
        memberSince: month ? formatDate(month, 'MMMM yyyy') : '',
        action: opening(ProfileRoute.EDIT_PROFILE),
      },
    ],
  };
};

const useMyProfileSection = (): ProfileSection => {
  const { t } = useTranslation();
  const opening = useOpening();
  const openGuide = () => openPage(t('url.testPrepGuideLink'));
  return {
    title: t('pageLinks.StudentInformation'),
    data: [
      button(t('preferences.editProfile.title'), opening(ProfileRoute.EDIT_PROFILE), 'pen'),
      button(t('pageLinks.gameRules'), opening(RootRoute.GAME_RULES), 'medal'),
      button(t('pageLinks.testPrepGuide'), openGuide, 'fileAlt'),
      button(
        t('pageLinks.billingHistory'),
        () => showAlert('', t('pageLinks.billingHistoryAlert')),
        'commentDollar',
      ),
    ],
  };
};

const useAccountSettingsSection = (): ProfileSection => {
  const { t } = useTranslation();
  const opening = useOpening();
  const { logout } = useLoginContext();
  const { lfa } = useProfileContext().profile;
  const tour = button(t('pageLinks.onboarding'), opening(ProfileRoute.PLATFORM_TOUR), 'robot');
  return {
    title: t('pageLinks.account'),
    data: [
      button(t('preferences.changePassword.title'), opening(ProfileRoute.CHANGE_PASSWORD), 'lock'),
      button(t('mobile.feedback.title'), opening(ProfileRoute.APP_USER_FEEDBACK), 'lightbulb'),
      ...(lfa === false ? [tour] : []),
      button(t('pageLinks.signOut'), () => void logout(), 'externalLink'),
    ],
  };
};

const useContactUsSection = (): ProfileSection => {
  const { t } = useTranslation();
  const opening = useOpening();
  return {
    title: t('pageLinks.talkNow'),
    data: [
      button(t('talkNow.askTeacher'), opening(ProfileRoute.ASK_A_TEACHER), 'chalkboardTeacher'),
    ],
  };
};

const useSoundSettingsSection = (): ProfileSection => {
  const { t } = useTranslation();
  const { soundEffectsEnabled, handleSoundEffectsChange, vibrationEnabled, handleVibrationChange } =
    useConfigContext();
  return {
    title: t('mobile.settings.soundEffects'),
    data: [
      {
        type: SectionItemButtonType.Switch,
        title: t('mobile.settings.successErrorSound'),
        value: soundEffectsEnabled,
        action: () => handleSoundEffectsChange(!soundEffectsEnabled),
      },
      {
        type: SectionItemButtonType.Switch,
        title: t('mobile.settings.successErrorVibration'),
        value: vibrationEnabled,
        action: () => handleVibrationChange(!vibrationEnabled),
      },
    ],
  };
};

/** What the school's own people try lessons and exams with; its texts are English everywhere. */
const useLessonHelperSettingsSection = (): ProfileSection => {
  const navigation = useNavigation();
  const opening = useOpening();
  const openPlayer = (viewerType: string) =>
    navigation.navigate(RootRoute.ACTIVITIES, {
      screen: ActivitiesRoute.ACTIVITY_PLAYER_HELPER,
      params: { viewerType },
    });
  return {
    title: 'Tools',
    data: [
      button('Lesson Helper', () =>
        navigation.navigate(RootRoute.ACTIVITIES, { screen: ActivitiesRoute.LESSON_HELPER }),
      ),
      button('ISC Player Helper', () => openPlayer('ISC')),
      button('Mini Lessons Helper', () => openPlayer('LESSON')),
      button('Take Eol Exam', opening(RootRoute.EOL_EXAM)),
    ],
  };
};

/** The list follows the profile, the settings and the flags; it keeps nothing of them. */
export const useProfileSections = () => {
  const { email } = useProfileContext().profile;
  const isGamificationEnabled = useIsGamificationEnabled();
  const profileInfoSection = useProfileInfoSection();
  const myProfileSection = useMyProfileSection();
  const accountSettingsSection = useAccountSettingsSection();
  const contactUsSection = useContactUsSection();
  const soundSettingsSection = useSoundSettingsSection();
  const lessonHelperSettingsSection = useLessonHelperSettingsSection();
  return [
    ...(isGamificationEnabled ? [profileInfoSection, myProfileSection] : []),
    accountSettingsSection,
    contactUsSection,
    soundSettingsSection,
    ...(isStaff(email) ? [lessonHelperSettingsSection] : []),
  ];
};
