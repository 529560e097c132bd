import type { Hono } from 'hono';
import { REGEXP } from '../../packages/utils/patterns';
import { languages } from '../seed/places';
import { refusal, studentOf, type Ctx, type Env } from '../service';
import { hashPassword, isPassword } from '../tokens';
import { isEmailTaken } from './accounts-sign-up';

const STAFF_DOMAIN = '@staff.example';

/** What the student may change of the profile; the rest of a request is left out. */
const readProfile = (c: Ctx, form: Record<string, unknown>, id: number) => {
  const { firstName, lastName, email, emailVerify, gender, preferredLang, dob } = form;
  const texts = [firstName, lastName, email, dob];
  const isWhole = texts.every((text) => typeof text === 'string' && text.trim());
  const isKnown = ['M', 'F'].includes(`${gender}`) && Object.hasOwn(languages, `${preferredLang}`);
  if (!isWhole || !isKnown || email !== emailVerify || !REGEXP.EMAIL.test(`${email}`)) return;
  const { students } = c.get('world');
  const isTaken = isEmailTaken(c.get('world'), `${email}`, id);
  // An address there shows the staff's tools, so nobody may just write one down.
  const wasStaff = students.find((one) => one.id === id)?.email.endsWith(STAFF_DOMAIN);
  if (isTaken || (`${email}`.endsWith(STAFF_DOMAIN) && !wasStaff)) return;
  return { firstName, lastName, email, gender, preferredLang, dob };
};

/** The student's own changes: profile, password, and the end of the account. */
export const addAccount = (profile: Hono<Env>) => {
  profile.post('/v1/profile/studentProfile', async (c) => {
    const { id, personId, ...form } = await c.req.json();
    const student = studentOf(c, personId);
    if (id !== personId) throw refusal(400, 'That is another student');
    if (!('newPassword' in form)) {
      const changed = readProfile(c, form, student.id);
      Object.assign(student, changed);
      return c.json(changed ? {} : { error: 'FAILED' });
    }
    const { oldPassword, newPassword, accountPassword } = form;
    const isRight = isPassword(`${oldPassword}`, student.passwordHash);
    if (!isRight || newPassword !== accountPassword || !REGEXP.PASSWORD.test(newPassword)) {
      return c.json({ error: 'FAILED' });
    }
    student.passwordHash = hashPassword(newPassword);
    return c.json({});
  });

  /** Who tries the school for free may end the account; companies and centres end the others. */
  profile.get('/v1/person-removal/:contact', (c) => {
    const { lfa, removalStatus = 'NOT_SCHEDULED' } = studentOf(c, c.req.param('contact'));
    return c.json({ canBeRemoved: !!lfa, removalStatus });
  });

  profile.post('/v1/person-removal/', async (c) => {
    const { contactId } = await c.req.json();
    const student = studentOf(c, contactId);
    if (!student.lfa) throw refusal(403, 'This account is ended by who pays for it');
    student.removalStatus ??= 'SCHEDULED';
    return c.json({});
  });
};
