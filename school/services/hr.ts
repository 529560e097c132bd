import { ReportType } from '@talkvane/shared-types';
import { languagesFor } from '../language/languages';
import { httpError, service, staffOnly } from '../service';

/** The gateway of the HR portal, in which companies get reports on their employees. */
export const hr = service('bare', ['/languages']);

hr.get('/languages/supported', (c) => c.json(languagesFor(c.req.query('language'))));

const cell = (value: unknown) => `"${`${value}`.replaceAll('"', '""')}"`;

hr.get('/reports/all/:purchaser/:organization/:report/:file', (c) => {
  staffOnly(c);
  const { purchaser, report, file } = c.req.param();
  if (!Object.hasOwn(ReportType, report)) throw httpError(404, 'No such report');
  if (file !== 'CSV') throw httpError(400, 'The local school writes its reports as CSV only');
  const rows = c
    .get('world')
    .students.filter((student) => student.companyUuid === purchaser)
    .map((s) => [`${s.firstName} ${s.lastName}`, s.email, s.levelNum]);
  return c.body([['Name', 'Email', 'Level'], ...rows].map((r) => r.map(cell).join()).join('\r\n'), {
    headers: {
      'Content-Type': 'text/csv',
      'Content-Disposition': `attachment; filename="${report}.csv"`,
    },
  });
});
