import { dateToText, getInvalidFields, stringToDate, toRequestBody } from './edit/profile-form';
import { isStaff, monthOf } from './list/profile-facts';

const saved = 'ana@students.example';
const values = {
  firstName: ' Ana ',
  lastName: 'Torres',
  email: saved,
  emailVerify: '',
  gender: 'F',
  preferredLang: 'es',
  dob: '1990-4-7',
};

test.each([
  [{}, []],
  [{ firstName: '  ' }, ['firstName']],
  [{ email: 'ana@' }, ['email', 'emailVerify']],
  [{ email: 'a@b.example', emailVerify: 'a@b.exampl' }, ['emailVerify']],
  [{ email: 'a@b.example', emailVerify: 'a@b.example' }, []],
  [{ gender: '', dob: '' }, ['gender', 'dob']],
])('a form with %j has these invalid fields: %j', (changed, invalid) => {
  expect(getInvalidFields({ ...values, ...changed }, saved)).toEqual(invalid);
});

test('values are sent as typed, and an unchanged email address is also its confirmation', () => {
  expect(toRequestBody(values, saved)).toEqual({ ...values, emailVerify: saved });
});

test('birth dates have no leading zeros, and an invalid date is read as today', () => {
  const now = new Date(2026, 1, 3, 15);
  expect(dateToText(stringToDate('1990-04-07', now))).toBe('1990-4-7');
  for (const text of ['', '7/4/1990', '1990-2-30']) expect(stringToDate(text, now)).toBe(now);
});

test.each([
  ['tessa@staff.example', true],
  ['tessa@staff.example.org', false],
  ['tessa@more.staff.example', false],
  [undefined, false],
])('%s is an address of the staff: %s', (email, expected) => {
  expect(isStaff(email, 'staff.example')).toBe(expected);
});

test('the month of a date needs at least a year and a month', () => {
  expect(monthOf([2024, 12, 31])).toEqual(new Date(2024, 11, 1));
  expect(monthOf([2024])).toBeUndefined();
});
