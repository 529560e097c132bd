import { useNavigation } from '@react-navigation/native';
import { VTTextInput } from '@talkvane/components';
import { showAlert } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { ActionButton } from '../../ui';
import { FormPage } from './FormPage';
import { PasswordRules } from './PasswordRules';
import { PROFILE_REGEXP } from './profile-form';
import { isAccepted, useEditProfile } from './useEditProfile';
import { usePreventingGoingBack } from './usePreventingGoingBack';

const noPasswords = { oldPassword: '', newPassword: '', accountPassword: '' };

const ChangePasswordForm = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { patchProfile, loading } = useEditProfile();
  const newPassword = useRef<TextInput>(null);
  const confirmation = useRef<TextInput>(null);
  const [values, setValues] = useState(noPasswords);
  const [wasChecked, setWasChecked] = useState(false);
  const { setPreventGoingBackActive, question } = usePreventingGoingBack(
    Object.values(values).some((text) => text),
    t('preferences.labels.discard.title'),
    t('preferences.labels.discard.description'),
  );

  const field = (name: keyof typeof noPasswords) => ({
    value: values[name],
    onChangeText: (text: string) => setValues((now) => ({ ...now, [name]: text })),
    error: wasChecked && !PROFILE_REGEXP.PASSWORD.test(values[name]),
    editable: !loading,
    secure: true,
    autoCapitalize: 'none' as const,
    autoCorrect: false,
  });

  const [save] = useOnce(async () => {
    setWasChecked(true);
    if (!Object.values(values).every((text) => PROFILE_REGEXP.PASSWORD.test(text))) return;
    if (values.newPassword !== values.accountPassword) {
      showAlert(
        t('preferences.editProfile.error.title'),
        t('credentials.PasswordConfirmPasswordMismatch'),
      );
      return;
    }
    setPreventGoingBackActive(false);
    if (isAccepted(await patchProfile(values))) {
      if (navigation.isFocused()) navigation.goBack();
    } else {
      setPreventGoingBackActive(true);
      showAlert(
        t('preferences.alert.error.currentPasswordNotMatch.title'),
        t('preferences.alert.error.currentPasswordNotMatch.text'),
      );
    }
  });

  return (
    <View role="form" style={styles.form}>
      <VTTextInput
        {...field('oldPassword')}
        label={t('preferences.currentPasswordPopup.CurrentPassword')}
        autoComplete="password"
        textContentType="password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => newPassword.current?.focus()}
      />
      <VTTextInput
        {...field('newPassword')}
        ref={newPassword}
        label={t('preferences.changeLoginMethodPopup.password')}
        autoComplete="password-new"
        textContentType="newPassword"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <VTTextInput
        {...field('accountPassword')}
        ref={confirmation}
        label={t('preferences.changeLoginMethodPopup.confirm')}
        autoComplete="password-new"
        textContentType="newPassword"
        onSubmitEditing={Keyboard.dismiss}
      />
      <ActionButton
        title={t('preferences.changeLoginMethodPopup.save')}
        loading={loading}
        onPress={save}
      />
      {question}
    </View>
  );
};

export const ChangePasswordScreen = () => (
  <FormPage>
    <ChangePasswordForm />
    <PasswordRules />
  </FormPage>
);

const styles = StyleSheet.create({ form: { gap: 14 } });
