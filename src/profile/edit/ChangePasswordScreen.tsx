import { VTTextInput } from '@talkvane/components';
import { showAlert } from '@talkvane/platform';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ActionButton, FormPage } from '../../ui';
import { PasswordRules } from './PasswordRules';
import { isPassword } from './profile-form';
import { useProfileForm } from './useProfileForm';

const image: ImageSourcePropType = require('../../assets/images/forms/password.png');

const noPasswords = { oldPassword: '', newPassword: '', accountPassword: '' };

/** The fields' labels, in the order of the form. */
const labels = {
  oldPassword: 'preferences.currentPasswordPopup.CurrentPassword',
  newPassword: 'preferences.changeLoginMethodPopup.password',
  accountPassword: 'preferences.changeLoginMethodPopup.confirm',
};
const fields = Object.keys(labels) as (keyof typeof labels)[];

const getInvalidFields = (values: typeof noPasswords) =>
  fields.filter((name) => !isPassword(values[name]));

export const ChangePasswordScreen = () => {
  const { t } = useTranslation();
  const form = useProfileForm(noPasswords, getInvalidFields);
  const { values, loading, question } = form;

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
    <FormPage image={image}>
      <View role="form" style={styles.form}>
        {fields.map((name, index) => (
          <VTTextInput
            key={name}
            {...form.field(name, labels[name], fields[index + 1])}
            secure
            autoComplete={name === 'oldPassword' ? 'password' : 'password-new'}
            textContentType={name === 'oldPassword' ? 'password' : 'newPassword'}
          />
        ))}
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
