import { expect, test } from '@playwright/test';
import { School } from '../../school/school';
import { PASSWORD } from '../browser';
import { startPhone, type Phone } from './phone';
import { activePlayers } from './sound';
import { Student } from './student';

/**
 * Runs a test with the iOS bundle and with the Android bundle. Fails if the app would crash, or if a phone
 * would render it differently than intended.
 */
const play = (
  name: string,
  hasProviders: boolean,
  go: (student: Student, phone: Phone, smsTexts: string[]) => Promise<void>,
) => {
  for (const platform of ['ios', 'android'] as const)
    test(`${platform}: ${name}`, async () => {
      const smsTexts: string[] = [];
      const school = new School(PASSWORD, { onSms: (_number, text) => smsTexts.push(text) });
      const phone = await startPhone({ platform, school, hasProviders });
      try {
        await go(new Student(phone.screen), phone, smsTexts);
      } finally {
        phone.end();
        expect.soft([...phone.faults]).toEqual([]);
      }
    });
};

const logIn = async ({ see, press, type }: Student) => {
  await type('Email', 'maria');
  await type('Password', PASSWORD);
  await press('Log in');
  await see('Profile');
};

play('a student learns, asks the tutor and signs out', false, async (student, phone) => {
  const { press, type } = student;
  await logIn(student);
  for (const tab of ['Progress', 'Tools', 'Leagues', /^Notifications/, 'Profile', 'Home'])
    await press(tab);

  await press('Pack for a weekend by the sea.');
  for (let page = 0; page < 2; page++) {
    await press('Play');
    await press('Next');
  }
  await press('Close');

  await press('Chat with Zorlan');
  await type('Write in English', 'I like soup');
  await press('Send');
  await press('Speak');
  await press('Send the recording');
  await press('Listen');
  await press('Go back');
  await press('Leave');

  await press('Profile');
  await press('Edit profile');
  await press(/^Date of birth/);
  await press('Confirm');
  await type('First name', 'Mary');
  await press('Save');
  await press('Sign out');
  await expect.poll(phone.restarts).toBe(1);
});

play("a student's own music comes back after an award", false, async (student) => {
  activePlayers.clear();
  await logIn(student);
  await student.press(/Under the weather/);
  await student.press('Start');
  await student.press('She feels ill');
  await student.press(/I have a cold/);
  await student.press('Continue');
  await student.see(/earned something/);
  expect(activePlayers.size).toBe(1);
  await expect.poll(() => activePlayers.size).toBe(0);
});

play('a web page opens the mail app', false, async (student, { calls }) => {
  await logIn(student);
  await student.press('Refer now');
  const mail = 'mailto:ada@mail.example';
  await student.openLink(mail);
  await expect
    .poll(() => calls.filter(([name]) => name === 'openURL'))
    .toEqual([['openURL', mail]]);
});

// Only builds with the settings of Firebase and Branch offer the sign-up.
play('a visitor signs up', true, async (student, { platform, screen }, smsTexts) => {
  const { see, press, pressAgain, type, choose } = student;
  await press('Start for free');
  await press("Let's go");
  await type('Phone number', '2025512345');
  await press('Send me the code');
  await see('Digit 1');
  const [code] = /\d{4,}/.exec(smsTexts[0])!;
  for (const [index, digit] of [...code].entries()) await type(`Digit ${index + 1}`, digit);
  await see('First name');
  await type('First name', 'Ada');
  await type('Last name', 'Stone');
  await press(/^Your age/);
  await choose('25-34 years');
  if (platform === 'ios') await press('OK');
  await press('Continue');
  await see('Choose a password');
  await pressAgain('Continue');
  const names = screen.views().map(({ props }) => `${props.accessibilityLabel}`);
  expect(names.filter((name) => name.includes('check this'))).toEqual([]);
  await type('Email', 'ada@mail.example');
  await type('Choose a password', 'abcdef1');
  await type('The password again', 'abcdef1');
  await press(/^I agree/);
  await press('Continue');
  await press(/^I'm new to English/);
  await press('Continue');
});
