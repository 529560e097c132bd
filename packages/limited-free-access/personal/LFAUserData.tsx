import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LFATrackEvents } from '@talkvane/shared-types';
import { space } from '@talkvane/themes';
import { useDraft, useLFAFlowContext } from '../flow/LFAFlowProvider';
import { SignupFlowContainer } from '../frame/SignupFlowContainer';
import { StepButton } from '../frame/StepButton';
import { StepPicker } from '../frame/StepPicker';
import { StepField } from '../frame/StepField';
import { StepHint } from '../frame/StepHint';
import { useFormValidation } from '../frame/useFormValidation';
import { useLFACountries } from '../phone/useLFACountries';
import { useLFAAges } from './useLFAAges';
import { useLFALanguages } from './useLFALanguages';

type Props = { onBackPress: () => void; goToNextStep: () => void };

export const LFAUserData = ({ onBackPress, goToNextStep }: Props) => {
  const { t } = useTranslation();
  const { setIsUnder18, setUserDataForm, analyticsLog } = useLFAFlowContext();
  const { countries, defaultCountry, isLoadingCountries } = useLFACountries();
  const { languages, defaultLanguage, isLoadingLanguages } = useLFALanguages();
  const { ageRange, isLoadingAgeRange, isUnder18 } = useLFAAges();
  const [firstName, setFirstName] = useDraft('firstName', '');
  const [lastName, setLastName] = useDraft('lastName', '');
  const [pickedCountry, setCountry] = useDraft('country', '');
  const [pickedLanguage, setLanguage] = useDraft('language', '');
  const [age, setAge] = useDraft('age', '');
  const country = pickedCountry || defaultCountry?.isoCode || '';
  const language = pickedLanguage || defaultLanguage?.value || '';

  const { check, focus, getFieldProps } = useFormValidation({
    firstName: !!firstName.trim(),
    lastName: !!lastName.trim(),
    country: !!country,
    language: !!language,
    age: !!age,
  });

  const submit = () => {
    if (!check()) return;
    setIsUnder18(isUnder18(age));
    setUserDataForm({
      firstName,
      lastName,
      countryIsoCode: country,
      nativeLang: language,
      fromAge: age,
    });
    analyticsLog(LFATrackEvents.LFA_SIGNUP_PERSONAL_INFO);
    goToNextStep();
  };

  return (
    <SignupFlowContainer
      step={3}
      title={t('vtapp.lfa.dataUserTitle')}
      onBackPress={onBackPress}
      image={require('../images/name.png')}
      button={<StepButton title={t('vtapp.lfa.buttonContinue')} onPress={submit} />}
    >
      <StepHint text={t('vtapp.lfa.dataUserSubtitle')} />
      <View style={styles.fields}>
        <StepField
          label={t('vtapp.lfa.firstName')}
          value={firstName}
          onChangeText={setFirstName}
          {...getFieldProps('firstName')}
          maxLength={50}
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name-given"
          textContentType="givenName"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => focus('lastName')}
        />
        <StepField
          label={t('vtapp.lfa.lastName')}
          value={lastName}
          onChangeText={setLastName}
          {...getFieldProps('lastName')}
          maxLength={50}
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name-family"
          textContentType="familyName"
          returnKeyType="next"
        />
        <StepPicker
          label={t('vtapp.lfa.residenceCountry')}
          items={countries}
          value={country}
          onChange={setCountry}
          loading={isLoadingCountries}
          {...getFieldProps('country')}
        />
        <StepPicker
          label={t('vtapp.lfa.firstLanguage')}
          items={languages}
          value={language}
          onChange={setLanguage}
          loading={isLoadingLanguages}
          {...getFieldProps('language')}
        />
        <StepPicker
          label={t('vtapp.lfa.dataUserAge')}
          items={ageRange}
          value={age}
          onChange={setAge}
          loading={isLoadingAgeRange}
          {...getFieldProps('age')}
        />
      </View>
    </SignupFlowContainer>
  );
};

const styles = StyleSheet.create({ fields: { gap: space.m, marginBottom: space.l } });
