import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { formatInTimeZone } from 'date-fns-tz';
import { html, raw } from 'hono/html';
import type { Student } from '../seed/students';
import { typefaces } from './typefaces';

const general = readFileSync(
  join(__dirname, '../../drawings/school/media/certificate.jpg.svg'),
  'utf8',
);

/** What a line of letters has room for. */
const NAME_WIDTH = 1400;

/** The certificate of a level that the student has passed: the general one, with its texts replaced. */
export const drawCertificate = (student: Student, levelNum: number) => {
  const name = `${student.firstName} ${student.lastName}`;
  const texts: Record<string, string> = {
    number: `${levelNum}`,
    name,
    reason: `has completed level ${levelNum} of our English course`,
    // As the app's list of certificates writes it.
    day: formatInTimeZone(student.certificates[levelNum], 'UTC', "dd MMM',' yyyy"),
    below: 'Date',
  };
  const drawing = general
    .replace('font-size="70"', `font-size="${Math.min(70, NAME_WIDTH / name.length)}"`)
    .replace(/(<text id="(\w+)".*?>).*?</g, (_, start, id) => `${start}${html`${texts[id]}`}<`)
    .replace('<defs>', () => `${typefaces}<defs>`);
  return raw(drawing);
};
