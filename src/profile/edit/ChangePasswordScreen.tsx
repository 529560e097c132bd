import { VTTextInput } from '@talkvane/components';
import { showAlert } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ActionButton, FormPage } from '../../ui';
import { PasswordRules } from './PasswordRules';
import { isPassword } from './profile-form';
import { useProfileForm } from './useProfileForm';

const padlock: ImageSourcePropType = require('../../assets/images/forms/password.png');

const noPasswords = { oldPassword: '', newPassword: '', accountPassword: '' };

type Field = keyof typeof noPasswords;

const faultyFields = (values: typeof noPasswords) =>
  (Object.keys(values) as Field[]).filter((name) => !isPassword(values[name]));

export const ChangePasswordScreen = () => {
  const { t } = useTranslation();
  const form = useProfileForm(noPasswords, faultyFields);
  const { values, loading, question } = form;

  const field = (name: Field, label: string) => ({
    ...form.field(name, label),
    secure: true,
    autoCapitalize: 'none' as const,
    autoCorrect: false,
  });

  const save = async () => {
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
  };

  return (
    <FormPage picture={padlock}>
      <View role="form" style={styles.form}>
        <VTTextInput
          {...field('oldPassword', t('preferences.currentPasswordPopup.CurrentPassword'))}
          autoComplete="password"
          textContentType="password"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.focus('newPassword')}
        />
        <VTTextInput
          {...field('newPassword', t('preferences.changeLoginMethodPopup.password'))}
          autoComplete="password-new"
          textContentType="newPassword"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.focus('accountPassword')}
        />
        <VTTextInput
          {...field('accountPassword', t('preferences.changeLoginMethodPopup.confirm'))}
          autoComplete="password-new"
          textContentType="newPassword"
        />
        <ActionButton
          title={t('preferences.changeLoginMethodPopup.save')}
          loading={loading}
          onPress={save}
        />
        {question}
      </View>
      <PasswordRules />
    </FormPage>
  );
};

const styles = StyleSheet.create({ form: { gap: 14 } });
