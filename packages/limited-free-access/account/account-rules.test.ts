import { accountRules } from './account-rules';

const good = {
  email: 'ana@mail.example',
  password: 'abcdef123456',
  passwordRepeat: 'abcdef123456',
};
const both = (password: string) => ({ password, passwordRepeat: password });

test.each([
  ['twelve letters and digits', {}, []],
  ['Turkish and Russian letters', both('şifreЖ1'), []],
  ['five characters', both('abcd1'), ['password', 'passwordRepeat']],
  ['thirteen characters', both('abcdef1234567'), ['password', 'passwordRepeat']],
  ['letters only', both('abcdefgh'), ['password', 'passwordRepeat']],
  ['a sign', both('abcdef1!'), ['password', 'passwordRepeat']],
  ['a repeat in other letters', { passwordRepeat: 'ABCDEF123456' }, ['passwordRepeat']],
  ['an e-mail with a blank', { email: ' ana@mail.example' }, ['email']],
])('%s', (_, change, failing) => {
  const rules = accountRules({ ...good, ...change });
  expect(Object.entries(rules).flatMap(([field, holds]) => (holds ? [] : [field]))).toEqual(
    failing,
  );
});
