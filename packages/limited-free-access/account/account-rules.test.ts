import { accountRules } from './account-rules';

const validAccount = {
  email: 'ana@mail.example',
  password: 'abcdef123456',
  passwordRepeat: 'abcdef123456',
};
const withPassword = (password: string) => ({ password, passwordRepeat: password });

test.each([
  ['a password of twelve letters and digits', {}, []],
  ['Turkish and Russian letters in the password', withPassword('şifreЖ1'), []],
  ['a password of five characters', withPassword('abcd1'), ['password', 'passwordRepeat']],
  [
    'a password of thirteen characters',
    withPassword('abcdef1234567'),
    ['password', 'passwordRepeat'],
  ],
  ['a password without digits', withPassword('abcdefgh'), ['password', 'passwordRepeat']],
  ['a special character in the password', withPassword('abcdef1!'), ['password', 'passwordRepeat']],
  ['a repeated password in capitals', { passwordRepeat: 'ABCDEF123456' }, ['passwordRepeat']],
  ['a space in the email address', { email: ' ana@mail.example' }, ['email']],
])('an account form with %s marks only the fields that break a rule', (_, change, failing) => {
  const rules = accountRules({ ...validAccount, ...change });
  expect(Object.entries(rules).flatMap(([field, holds]) => (holds ? [] : [field]))).toEqual(
    failing,
  );
});
