import { REGEXP } from '@talkvane/utils';

type Account = { email: string; password: string; passwordRepeat: string };

export const accountRules = ({ email, password, passwordRepeat }: Account) => {
  const isValidPassword = REGEXP.PASSWORD.test(password);
  const containsNumber = REGEXP.CONTAINS_NUMBER.test(password);
  const isDifferentThanEmail = password !== email;
  const passwordIsValid = isValidPassword && containsNumber && isDifferentThanEmail;
  const isSameAsPassword = passwordRepeat === password;
  return {
    email: REGEXP.EMAIL.test(email),
    password: passwordIsValid,
    passwordRepeat: passwordIsValid && isSameAsPassword,
  };
};
