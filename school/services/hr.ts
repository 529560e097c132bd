import { ReportType } from '@talkvane/shared-types';
import { languagesFor } from '../language/languages';
import { httpError, requireStaff, service } from '../service';

/** The gateway of the HR portal, in which companies get reports on their employees. */
export const hr = service('bare', ['/languages']);

hr.get('/languages/supported', (c) => c.json(languagesFor(c.req.query('language'))));

const csvCell = (value: unknown) => `"${`${value}`.replaceAll('"', '""')}"`;

hr.get('/reports/all/:purchaser/:organization/:report/:file', (c) => {
  requireStaff(c);
  const { purchaser, report, file } = c.req.param();
  if (!Object.hasOwn(ReportType, report)) throw httpError(404, 'No such report');
  if (file !== 'CSV') throw httpError(400, 'The local school writes its reports as CSV only');
  const rows = c
    .get('db')
    .students.filter((student) => student.companyUuid === purchaser)
    .map((s) => [`${s.firstName} ${s.lastName}`, s.email, s.levelNum]);
  return c.body(
    [['Name', 'Email', 'Level'], ...rows].map((r) => r.map(csvCell).join()).join('\r\n'),
    {
      headers: {
        'Content-Type': 'text/csv',
        'Content-Disposition': `attachment; filename="${report}.csv"`,
      },
    },
  );
});
