import { invitationPage } from '../pages/invitation';
import { addressOf, service } from '../service';

/** Stands in for the provider of video meetings. */
export const meetings = service('none');

/** The page of a meeting, for those who are in it. */
meetings.get('/j/:number', (c) =>
  c.html(
    invitationPage({
      language: 'en',
      heading: "You're in the class",
      line: `${c.req.query('uname') ?? 'Guest'} · ${c.req.param('number')}`,
      link: 'Leave',
      href: addressOf(c, 'learn'),
    }),
  ),
);

/** A meeting in which students try their camera and microphone. */
meetings.post('/test/prejoin2', (c) =>
  c.json({ result: { url: `${addressOf(c, 'meetings')}/j/81000?pwd=test` } }),
);
