import { REGEXP } from '@talkvane/utils';

type Account = { email: string; password: string; passwordRepeat: string };

const isPassword = (password: string, email: string) =>
  REGEXP.PASSWORD.test(password) && REGEXP.CONTAINS_NUMBER.test(password) && password !== email;

export const accountRules = ({ email, password, passwordRepeat }: Account) => ({
  email: REGEXP.EMAIL.test(email),
  password: isPassword(password, email),
  passwordRepeat: !!passwordRepeat && passwordRepeat === password && isPassword(password, email),
});
