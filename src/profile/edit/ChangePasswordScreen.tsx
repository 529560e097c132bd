import { VTTextInput } from '@talkvane/components';
import { showAlert } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { ActionButton } from '../../ui';
import { FormPage } from './FormPage';
import { PasswordRules } from './PasswordRules';
import { PROFILE_REGEXP } from './profile-form';
import { useProfileForm } from './useProfileForm';

const noPasswords = { oldPassword: '', newPassword: '', accountPassword: '' };

const isPassword = (text: string) => PROFILE_REGEXP.PASSWORD.test(text);
const faultyFields = (values: typeof noPasswords) =>
  (Object.keys(values) as (keyof typeof noPasswords)[]).filter((name) => !isPassword(values[name]));

const ChangePasswordForm = () => {
  const { t } = useTranslation();
  const form = useProfileForm(noPasswords, faultyFields);
  const { values, loading, question } = form;
  const newPassword = useRef<TextInput>(null);
  const confirmation = useRef<TextInput>(null);

  const field = (name: keyof typeof noPasswords, label: string) => ({
    ...form.field(name, label),
    secure: true,
    autoCapitalize: 'none' as const,
    autoCorrect: false,
  });

  const [save] = useOnce(async () => {
    if (!form.check()) return;
    if (values.newPassword !== values.accountPassword) {
      showAlert(
        t('preferences.editProfile.error.title'),
        t('credentials.PasswordConfirmPasswordMismatch'),
      );
    } else if (!(await form.send(values))) {
      showAlert(
        t('preferences.alert.error.currentPasswordNotMatch.title'),
        t('preferences.alert.error.currentPasswordNotMatch.text'),
      );
    }
  });

  return (
    <View role="form" style={styles.form}>
      <VTTextInput
        {...field('oldPassword', t('preferences.currentPasswordPopup.CurrentPassword'))}
        autoComplete="password"
        textContentType="password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => newPassword.current?.focus()}
      />
      <VTTextInput
        {...field('newPassword', t('preferences.changeLoginMethodPopup.password'))}
        ref={newPassword}
        autoComplete="password-new"
        textContentType="newPassword"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <VTTextInput
        {...field('accountPassword', t('preferences.changeLoginMethodPopup.confirm'))}
        ref={confirmation}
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
