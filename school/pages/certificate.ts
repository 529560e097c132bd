import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { formatInTimeZone } from 'date-fns-tz';
import { html, raw } from 'hono/html';
import type { Student } from '../seed/students';
import { fontFaces } from './font-faces';

const template = readFileSync(
  join(__dirname, '../../drawings/school/media/certificate.jpg.svg'),
  'utf8',
);

/**
 * The limit for the font size times the number of letters in a name. Longer names get a smaller font, so that
 * they fit on the certificate.
 */
const NAME_WIDTH = 1400;

/** Creates a student's certificate for a level, by replacing the texts in the template. */
export const renderCertificate = (student: Student, levelNum: number) => {
  const name = `${student.firstName} ${student.lastName}`;
  const texts: Record<string, string> = {
    number: `${levelNum}`,
    name,
    reason: `has completed level ${levelNum} of our English course`,
    // The date has the same format as in the app's list of certificates.
    day: formatInTimeZone(student.certificates[levelNum], 'UTC', "dd MMM',' yyyy"),
    below: 'Date',
  };
  const drawing = template
    .replace('font-size="70"', `font-size="${Math.min(70, NAME_WIDTH / name.length)}"`)
    .replace(/(<text id="(\w+)".*?>).*?</g, (_, start, id) => `${start}${html`${texts[id]}`}<`)
    .replace('<defs>', () => `${fontFaces}<defs>`);
  return raw(drawing);
};
