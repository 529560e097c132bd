const originalEnv = { ...process.env };
afterEach(() => {
  process.env = { ...originalEnv };
});

const settingsOf = (values: Record<string, string>) => {
  process.env = { ...originalEnv, ...values };
  let module!: typeof import('.');
  jest.isolateModules(() => {
    module = require('.');
  });
  return module.settings;
};

const school = { EXPO_PUBLIC_SCHOOL_URL: 'https://{service}.school.example' };

test.each([
  [school, 'https://learn.school.example/coach-terms'],
  [
    { ...school, EXPO_PUBLIC_COACH_TERMS_URL: 'https://coaches.example/terms' },
    'https://coaches.example/terms',
  ],
])("with %j the coaches' terms are at %s", (values, url) => {
  expect(settingsOf(values).coachTermsUrl).toBe(url);
});

test.each([
  [{}, /^\+\d/],
  [school, /^$/],
  [{ ...school, EXPO_PUBLIC_SUPPORT_PHONE: '+44 20 7946 0000' }, /^\+44 20 7946 0000$/],
])('with %j the support number reads %s', (values, number) => {
  expect(settingsOf(values).defaultSupportPhone).toMatch(number);
});
