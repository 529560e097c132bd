import { useNavigation } from '@react-navigation/native';
import { openExternalPage } from '@talkvane/components';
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

type Destination = keyof ProfileParams | (typeof RootRoute)['GAME_RULES' | 'EOL_EXAM'];

/** Returns a function that creates a press handler for opening a screen. */
const useNavigateTo = () => {
  const navigation = useNavigation<NavigationWithin<ProfileParams>>();
  return (destination: Destination) => () => navigation.navigate(destination);
};

const useProfileInfoSection = (): ProfileSection => {
  const navigateTo = useNavigateTo();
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
        action: navigateTo(ProfileRoute.EDIT_PROFILE),
      },
    ],
  };
};

const useMyProfileSection = (): ProfileSection => {
  const { t } = useTranslation();
  const navigateTo = useNavigateTo();
  const openGuide = () => openExternalPage(t('url.testPrepGuideLink'));
  return {
    title: t('pageLinks.StudentInformation'),
    data: [
      button(t('preferences.editProfile.title'), navigateTo(ProfileRoute.EDIT_PROFILE), 'pen'),
      button(t('pageLinks.gameRules'), navigateTo(RootRoute.GAME_RULES), 'medal'),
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
  const navigateTo = useNavigateTo();
  const { logout } = useLoginContext();
  const { lfa } = useProfileContext().profile;
  const tour = button(t('pageLinks.onboarding'), navigateTo(ProfileRoute.PLATFORM_TOUR), 'robot');
  return {
    title: t('pageLinks.account'),
    data: [
      button(
        t('preferences.changePassword.title'),
        navigateTo(ProfileRoute.CHANGE_PASSWORD),
        'lock',
      ),
      button(t('mobile.feedback.title'), navigateTo(ProfileRoute.APP_USER_FEEDBACK), 'lightbulb'),
      ...(lfa ? [] : [tour]),
      button(t('pageLinks.signOut'), () => void logout(), 'externalLink'),
    ],
  };
};

const useContactUsSection = (): ProfileSection => {
  const { t } = useTranslation();
  const navigateTo = useNavigateTo();
  return {
    title: t('pageLinks.talkNow'),
    data: [
      button(t('talkNow.askTeacher'), navigateTo(ProfileRoute.ASK_A_TEACHER), 'chalkboardTeacher'),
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

/** Tools with which the school's staff test lessons and exams. Their texts are always English. */
const useLessonHelperSettingsSection = (): ProfileSection => {
  const navigation = useNavigation();
  const navigateTo = useNavigateTo();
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
      button('Take Eol Exam', navigateTo(RootRoute.EOL_EXAM)),
    ],
  };
};

/** The sections of the profile screen, derived from the profile, the settings, and the feature flags. */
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
