import { randomInt } from 'node:crypto';
import type { Hono } from 'hono';
import { isValidPhoneNumber } from 'libphonenumber-js';
import { REGEXP } from '../../packages/utils/patterns';
import { wallTime } from '../classes/wall-time';
import { levels } from '../seed/courses';
import { ageRanges, countries, languages } from '../seed/places';
import { studentWith } from '../seed/students';
import { refusal, type Env } from '../service';
import { hashPassword } from '../tokens';
import type { World } from '../world';
import { isNamed } from './sso';

const CODE_MS = 10 * 60 * 1000;
const MOST_MISSES = 5;
/** So long after the sign-up its owner may still say where to begin. */
const LEVEL_CHOICE_MS = 60 * 60 * 1000;

const isPhoneTaken = ({ students }: World, phone: string) =>
  students.some(({ phoneNumber }) => phoneNumber === phone);
export const isEmailTaken = ({ students }: World, email: string, exceptBy?: number) =>
  students.some((student) => student.id !== exceptBy && isNamed(student, email));

const texts = (record: Record<string, unknown>, ...names: string[]) =>
  names.map((name) => {
    const value = record[name];
    if (typeof value !== 'string' || !value.trim()) throw refusal(400, `"${name}" is missing`);
    return value;
  });

/** The way to an account of free access: a phone, its code, an e-mail, the account, its level. */
export const addSignUp = (accounts: Hono<Env>) => {
  accounts.post('/v1/lfa/phone-verifications', async (c) => {
    const [phoneNumber] = texts(await c.req.json(), 'phoneNumber', 'languageCode');
    const { world, school } = c.var;
    if (!isValidPhoneNumber(phoneNumber)) {
      return c.json({ errorKey: 'lfa.phone.validation.badPhoneNumber' });
    }
    if (isPhoneTaken(world, phoneNumber)) {
      return c.json({ errorKey: 'lfa.phone.validation.dupAccountActive' });
    }
    const code = `${randomInt(1_000_000)}`.padStart(6, '0');
    world.phoneCodes.set(phoneNumber, {
      code,
      sentAt: school.now(),
      misses: 0,
      isConfirmed: false,
    });
    school.options.onSms?.(phoneNumber, `${code} is your Talkvane code.`);
    return c.json({});
  });

  accounts.get('/v1/lfa/phone-verifications', (c) => {
    const { phoneNumber = '', token } = c.req.query();
    const sent = c.var.world.phoneCodes.get(phoneNumber);
    const isOpen = sent && sent.misses < MOST_MISSES && c.var.school.now() - sent.sentAt < CODE_MS;
    const result = !!isOpen && sent.code === token;
    if (result) sent.isConfirmed = true;
    else if (sent) sent.misses += 1;
    return c.json({ result });
  });

  accounts.get('/v1/lfa/email-validations', (c) => {
    const email = c.req.query('email') ?? '';
    if (!REGEXP.EMAIL.test(email)) return c.json({ errorKey: 'lfa.email.validation.badEmail' });
    return c.json(
      isEmailTaken(c.var.world, email) ? { errorKey: 'lfa.email.validation.dupAccountActive' } : {},
    );
  });

  accounts.post('/v1/lfa/activations', async (c) => {
    const { world, school } = c.var;
    const [firstName, lastName, country, fromAge, nativeLang, phoneNumber, email, password] = texts(
      await c.req.json(),
      ...['firstName', 'lastName', 'countryIsoCode', 'fromAge', 'nativeLang'],
      ...['phoneNumber', 'email', 'accountPassword', 'lfaProductId'],
    );
    if (!world.phoneCodes.get(phoneNumber)?.isConfirmed) {
      throw refusal(403, 'The phone number is not confirmed');
    }
    if (isPhoneTaken(world, phoneNumber) || isEmailTaken(world, email)) {
      throw refusal(409, 'There is such an account');
    }
    const age = ageRanges.find((range) => `${range.fromAge}` === fromAge);
    const isSound =
      REGEXP.EMAIL.test(email) &&
      REGEXP.PASSWORD.test(password) &&
      REGEXP.CONTAINS_NUMBER.test(password) &&
      countries.some(({ isoCode }) => isoCode === country);
    if (!isSound || !age) throw refusal(400, 'That is no account');

    const now = new Date(school.now());
    const id = Math.max(2000, ...world.students.map((student) => student.id)) + 1;
    const student = studentWith(hashPassword(password))(id, email, firstName, {
      firstName,
      lastName,
      email,
      phoneNumber,
      countryCode: country,
      // The age is known by its range only.
      dob: `${now.getUTCFullYear() - age.fromAge}-01-01`,
      preferredLang: Object.hasOwn(languages, nativeLang) ? nativeLang : 'en',
      levelNum: 1,
      vtPlacementTestTaken: false,
      lfa: true,
      referralProgramEnabled: false,
      lcOnboardingTaken: false,
      hasSeenCopilotOnboarding: false,
      activationDate: wallTime(now),
    });
    world.students.push(student);
    world.signUps.set(student.contactId, now.getTime());
    world.phoneCodes.delete(phoneNumber);
    return c.json(student.contactId);
  });

  /** Nobody has signed in yet, so this serves new accounts only. */
  accounts.put('/v1/persons/levels', async (c) => {
    const { contactId, levelNum } = await c.req.json();
    const { world, school } = c.var;
    const signedUpAt = world.signUps.get(contactId);
    const student = world.students.find((one) => one.contactId === contactId);
    if (!student || !signedUpAt || school.now() - signedUpAt > LEVEL_CHOICE_MS) {
      throw refusal(403, 'That is no new account');
    }
    if (!levels[levelNum - 1]) throw refusal(400, 'There is no such level');
    student.levelNum = levelNum;
    student.vtPlacementTestTaken = c.req.query('skipPlacementTest') === 'true';
    return c.json({});
  });
};
