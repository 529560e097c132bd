import { useAnnounced } from '@talkvane/platform';
import { useSingleFlight } from '@talkvane/utils';
import axios, { isAxiosError } from 'axios';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { useConfigContext } from '../config';
import { useFetchPromise } from '../session';
import { ActionButton, BodyText, Box, Colors, ModalCard, useTextInput } from '../ui';
import { LoginField } from './LoginField';

export const validateEmail = (text: string) => /\S+@\S+\.\S+/.test(text);

const useResetPasswordApi = () => {
  const { config } = useConfigContext();
  return {
    requestPasswordReset: async (email?: string) => {
      const { data } = await axios.post<unknown>(`${config.kravelServiceUrl}/login/pwreset`, {
        email,
      });
      return data;
    },
  };
};

const Banner = ({ children }: { children: string }) => {
  useAnnounced(children);
  return (
    <View style={styles.banner} accessibilityRole="alert">
      <BodyText size="small" color={Colors.onPrimary} centered bold>
        {children}
      </BodyText>
    </View>
  );
};

export const ResetPasswordScreen = () => {
  const { t } = useTranslation();
  const { requestPasswordReset } = useResetPasswordApi();
  const [{ loading, data, error }, run] = useFetchPromise(requestPasswordReset);
  const [showsErrors, setShowsErrors] = useState(false);
  const [email] = useTextInput('', undefined, () => setShowsErrors(false));
  const isValid = validateEmail(email.value ?? '');
  const status = isAxiosError(error) ? error.response?.status : undefined;

  const [submit] = useSingleFlight(async () => {
    if (isValid) await run(email.value);
    setShowsErrors(true);
  });

  const title = t('login.recoveryInstructionsTitle');
  if (status === 500 || data) {
    return (
      <ModalCard title={title}>
        <BodyText centered style={Box.paddingHorizontal}>
          {data ? t('login.pwreset.successText') : 'Error recovering email (500)'}
        </BodyText>
      </ModalCard>
    );
  }
  return (
    <ModalCard title={title}>
      <View style={Box.paddingHorizontal}>
        <BodyText centered>{t('login.recoveryInstructions')}</BodyText>
        <LoginField
          {...email}
          label={t('login.Email')}
          autoComplete="email"
          textContentType="username"
          keyboardType="email-address"
          enablesReturnKeyAutomatically
          onSubmitEditing={submit}
          style={styles.field}
        />
        {showsErrors && !isValid && <Banner>{t('formValidation.errors.invalidEmail')}</Banner>}
        {showsErrors && status === 404 && <Banner>{t('login.wrongUsername')}</Banner>}
        {showsErrors && isValid && !loading && status !== 404 && (
          <Banner>{t('errors.unablePerformAction')}</Banner>
        )}
        <ActionButton
          title={t('login.submit')}
          loading={loading}
          onPress={submit}
          containerStyle={styles.button}
        />
      </View>
    </ModalCard>
  );
};

const styles = StyleSheet.create({
  field: { backgroundColor: Colors.background, marginVertical: 10 },
  banner: { backgroundColor: MD2Colors.red400, padding: 10, borderRadius: 3, marginBottom: 5 },
  button: { paddingHorizontal: 0, marginBottom: 15 },
});
