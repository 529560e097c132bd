export const ProfileRoute = {
  PROFILE: 'Profile',
  ASK_A_TEACHER: 'AskATeacher',
  EDIT_PROFILE: 'EditProfile',
  CHANGE_PASSWORD: 'ChangePassword',
  APP_USER_FEEDBACK: 'AppUserFeedback',
  PLATFORM_TOUR: 'PlatformTour',
} as const;

export type ProfileParams = {
  Profile: undefined;
  AskATeacher: undefined;
  EditProfile: undefined;
  ChangePassword: undefined;
  AppUserFeedback: undefined;
  PlatformTour: undefined;
};

export const DeleteAccountRoute = {
  CONFIRM_DELETE_ACCOUNT: 'ConfirmDeleteAccount',
  SUCCESS_DELETE_ACCOUNT: 'SuccessDeleteAccount',
} as const;

export type DeleteAccountParams = {
  ConfirmDeleteAccount: undefined;
  SuccessDeleteAccount: undefined;
};
