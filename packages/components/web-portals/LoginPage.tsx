import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoginContext } from '@talkvane/providers';
import { OrganismTestId, PageTestId } from '../base/test-ids';
import { FormFooter } from './forms/FormFooter';
import { TextInputWithLink } from './forms/TextInputWithLink';
import { LoginPageTemplate } from './LoginPageTemplate';

const labels = {
  usernameLabel: 'Username',
  usernameLink: 'Forgot your username?',
  passwordLabel: 'Password',
  passwordLink: 'Forgot your password?',
  buttonSubmit: 'Login',
};

type Recovery = { onRecoverPassword?: () => void; onRecoverUsername?: () => void };

/** Logs in through the portal's own context, which also provides the error message. */
const LoginForm = ({
  onRecoverPassword,
  onRecoverUsername,
  labels: texts,
}: Recovery & { labels: typeof labels }) => {
  const { loginWithUsernameAndPassword, isLoading, loginError } = useLoginContext();
  const [values, setValues] = useState({ username: '', password: '' });

  const change = (text: string, name?: string) => {
    if (name) setValues((entered) => ({ ...entered, [name]: text }));
  };
  const signIn = () => {
    // Ignores a failure here, because the context reports it through `loginError`.
    if (!isLoading) loginWithUsernameAndPassword(values.username, values.password).catch(() => {});
  };

  return (
    <>
      <TextInputWithLink
        label={texts.usernameLabel}
        name="username"
        autoComplete="username"
        textContentType="username"
        autoCapitalize="none"
        autoCorrect={false}
        value={values.username}
        onChangeText={change}
        onSubmitEditing={signIn}
        linkText={texts.usernameLink}
        onLinkPress={onRecoverUsername}
        testID={OrganismTestId.USERNAME_INPUT}
      />
      <TextInputWithLink
        secure
        label={texts.passwordLabel}
        name="password"
        value={values.password}
        onChangeText={change}
        onSubmitEditing={signIn}
        linkText={texts.passwordLink}
        onLinkPress={onRecoverPassword}
        containerStyle={styles.password}
        testID={OrganismTestId.PASSWORD_INPUT}
      />
      <FormFooter
        error={loginError}
        buttonSubmit={{ label: texts.buttonSubmit, loading: isLoading, onPress: signIn }}
      />
    </>
  );
};

/** The log-in page of the school's web portals. */
export const LoginPage = ({ title, ...recovery }: Recovery & { title?: string }) => (
  <LoginPageTemplate title={title || 'Teacher Portal'}>
    <View testID={PageTestId.LOGIN} style={styles.form}>
      <LoginForm {...recovery} labels={labels} />
    </View>
  </LoginPageTemplate>
);

const styles = StyleSheet.create({
  form: { width: 330, maxWidth: '90%', marginTop: 24 },
  password: { marginTop: 32 },
});
