import { Icon, SelectInput, useToastMessage, VTTextInput } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { environmentAtom, useAvailableLanguages } from '../../config';
import { profileQuery, useProfileContext } from '../../session';
import { ActionButton } from '../../ui';
import { applyChanges, getInvalidFields, toFormValues, toRequestBody } from './profile-form';
import { SelectDoB } from './SelectDoB';
import { useProfileForm } from './useProfileForm';

export const EditProfileForm = () => {
  const { t, i18n } = useTranslation();
  const { color } = useStyledTheme();
  const { profile } = useProfileContext();
  const queryClient = useQueryClient();
  const latestProfile = profileQuery(useAtomValue(environmentAtom), profile.id);
  const availableLanguages = useAvailableLanguages();
  const { showToast } = useToastMessage();

  const form = useProfileForm(toFormValues(profile), (typed, saved) =>
    getInvalidFields(typed, saved.email),
  );
  const { start, values, set, field, isMarked, check, send, loading, question } = form;
  const chevron = <Icon name="chevronDown" size={16} color={color.dark2} />;
  const hasNewEmail = values.email !== start.email;

  /**
   * Adds the student's changes to the latest profile, because the server expects all fields, and the others
   * may have changed on another device.
   */
  const mergeWithLatestProfile = async () => {
    // Doesn't retry, because the student waits for this request and the next one.
    const options = { ...latestProfile, staleTime: 0, retry: false };
    const latest = toFormValues(await queryClient.fetchQuery(options));
    return toRequestBody(applyChanges(values, start, latest), latest.email);
  };
  const save = async () => {
    if (!check()) return;
    if (!(await send(mergeWithLatestProfile()))) {
      showToast({ message: t('preferences.labels.saveError'), type: 'warning' });
      return;
    }
    // Shows the message in the new language at once, although the app switches to it only later.
    await i18n.loadLanguages(values.preferredLang);
    const message = i18n.getFixedT(values.preferredLang)('preferences.labels.saved');
    showToast({ message, type: 'success' });
  };

  return (
    <View style={[styles.form, loading && styles.busy]}>
      <VTTextInput
        {...field('firstName', 'preferences.labels.firstName', 'lastName')}
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="name-given"
        textContentType="givenName"
      />
      <VTTextInput
        {...field('lastName', 'preferences.labels.lastName', 'email')}
        autoCapitalize="words"
        autoCorrect={false}
        autoComplete="name-family"
        textContentType="familyName"
      />
      <VTTextInput
        {...field('email', 'preferences.labels.email')}
        onChangeText={(text) =>
          set({ email: text, ...(text === start.email && { emailVerify: '' }) })
        }
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
      />
      {hasNewEmail && (
        <VTTextInput
          {...field('emailVerify', 'preferences.labels.confirmEmail')}
          placeholder={values.email}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
        />
      )}
      <SelectInput
        outlineColor={color.frame}
        icon={chevron}
        label={t('preferences.labels.gender')}
        items={[
          { title: t('preferences.labels.male'), value: 'M' },
          { title: t('preferences.labels.female'), value: 'F' },
        ]}
        defaultItemValue={values.gender}
        onChange={({ value }) => set({ gender: value })}
        error={isMarked('gender')}
      />
      <SelectInput
        outlineColor={color.frame}
        icon={chevron}
        label={t('preferences.labels.preferredLanguage')}
        items={(availableLanguages ?? []).map(({ code, language }) => ({
          title: language,
          value: code,
        }))}
        defaultItemValue={values.preferredLang}
        onChange={({ value }) => set({ preferredLang: value })}
        error={isMarked('preferredLang')}
      />
      <SelectDoB
        dob={values.dob}
        onSetDob={(dob) => set({ dob })}
        language={profile.preferredLang}
        error={isMarked('dob')}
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

const styles = StyleSheet.create({
  form: { gap: 14 },
  // Ignores touches while the form is being sent, because later changes wouldn't be saved.
  busy: { pointerEvents: 'none' },
});
