import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { VTText } from '@talkvane/components';
import { CountryCodes } from '@talkvane/shared-types';
import { space, useStyledTheme } from '@talkvane/themes';
import { useDraft, useLFAFlowContext } from '../flow/LFAFlowProvider';
import { SignupFlowContainer } from '../frame/SignupFlowContainer';
import { StepButton } from '../frame/StepButton';
import { StepField } from '../frame/StepField';
import { StepHint } from '../frame/StepHint';
import { useFormValidation } from '../frame/useFormValidation';
import type { ContactId } from '../service/payload';
import { accountRules } from './account-rules';
import { LFASignUpAgreementDefault, LFASignUpAgreementTurkey } from './LFASignUpAgreements';
import { useLFASignUp } from './useLFASignUp';

const passwordRules = [
  'vtapp.lfa.password.length',
  'vtapp.lfa.password.number',
  'vtapp.lfa.password.specialChars',
  'vtapp.lfa.password.partOfName',
] as const;

const UnorderedList = ({ texts }: { texts: string[] }) => {
  const { color } = useStyledTheme();
  return (
    <View role="list">
      {texts.map((text) => (
        <View key={text} role="listitem" style={styles.item}>
          <View style={[styles.dot, { backgroundColor: color.dark1 }]} />
          <VTText style={styles.itemText}>{text}</VTText>
        </View>
      ))}
    </View>
  );
};

type FieldProps = Omit<ComponentProps<typeof StepField>, 'label'>;

const LFASignUpMail = (field: FieldProps) => (
  <StepField
    label={useTranslation().t('vtapp.lfa.email')}
    maxLength={80}
    keyboardType="email-address"
    autoComplete="email"
    textContentType="emailAddress"
    returnKeyType="next"
    submitBehavior="submit"
    {...field}
  />
);

const passwordProps = {
  secure: true,
  autoComplete: 'password-new',
  // Not `newPassword`, because iPhones would suggest a password before they show the keyboard.
  textContentType: 'password',
  returnKeyType: 'next',
} as const;

const LFASignUpPassword = (field: FieldProps) => (
  <StepField
    label={useTranslation().t('vtapp.lfa.passwordLabel')}
    submitBehavior="submit"
    {...passwordProps}
    {...field}
  />
);

const LFASignUpPasswordRepeat = (field: FieldProps) => (
  <StepField
    label={useTranslation().t('vtapp.lfa.passwordConfirm')}
    {...passwordProps}
    {...field}
  />
);

const LFASignUpPasswordRules = () => {
  const { t } = useTranslation();
  return <UnorderedList texts={passwordRules.map((key) => t(key))} />;
};

type SubmitProps = { disabled: boolean; onPress: () => void };

const LFASignUpSubmitButton = (button: SubmitProps) => (
  <StepButton
    title={useTranslation().t('vtapp.lfa.buttonContinue')}
    loading={button.disabled}
    {...button}
  />
);

type Props = { onBackPress: () => void; goToNextStep: (contactId: ContactId) => void };

export const LFASignUp = ({ onBackPress, goToNextStep }: Props) => {
  const { t } = useTranslation();
  const { countryCode, isLoadingCampaign = false } = useLFAFlowContext();
  const [signUp, isSigningUp] = useLFASignUp(goToNextStep);
  const [email, setEmail] = useDraft('email', '');
  const [password, setPassword] = useDraft('password', '');
  const [passwordRepeat, setPasswordRepeat] = useDraft('passwordRepeat', '');
  const [terms, setTerms] = useDraft('terms', false);
  const [turkishTerms, setTurkishTerms] = useDraft('turkishTerms', false);
  const isInTurkey = countryCode === CountryCodes.TR;

  const { check, focus, getFieldProps } = useFormValidation({
    ...accountRules({ email, password, passwordRepeat }),
    terms,
    turkishTerms: !isInTurkey || turkishTerms,
  });

  return (
    <SignupFlowContainer
      step={3}
      title={t('vtapp.lfa.dataUserTitle')}
      onBackPress={onBackPress}
      image={require('../images/school.png')}
      button={
        <LFASignUpSubmitButton
          disabled={isSigningUp || isLoadingCampaign}
          onPress={() => {
            if (check()) signUp(email, password);
          }}
        />
      }
    >
      <StepHint text={t('vtapp.lfa.dataUserSubtitle')} />
      <View style={styles.fields}>
        <LFASignUpMail
          value={email}
          onChangeText={setEmail}
          {...getFieldProps('email')}
          onSubmitEditing={() => focus('password')}
        />
        <LFASignUpPassword
          value={password}
          onChangeText={setPassword}
          {...getFieldProps('password')}
          onSubmitEditing={() => focus('passwordRepeat')}
        />
        <LFASignUpPasswordRepeat
          value={passwordRepeat}
          onChangeText={setPasswordRepeat}
          {...getFieldProps('passwordRepeat')}
        />
        <LFASignUpPasswordRules />
        <View>
          {isInTurkey && (
            <LFASignUpAgreementTurkey
              isChecked={turkishTerms}
              {...getFieldProps('turkishTerms')}
              onChange={setTurkishTerms}
            />
          )}
          <LFASignUpAgreementDefault
            isChecked={terms}
            {...getFieldProps('terms')}
            onChange={setTerms}
          />
        </View>
      </View>
    </SignupFlowContainer>
  );
};

const styles = StyleSheet.create({
  fields: { gap: space.m, marginBottom: space.l },
  item: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  dot: { width: 4, height: 4, borderRadius: 2 },
  itemText: { flex: 1 },
});
