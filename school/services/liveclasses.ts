import { PLATFORM_TOUR_VALID_LANGUAGES } from '@talkvane/shared-types';
import { httpError, service, urlOf, type Ctx } from '../service';
import { nextTour, toursBetween } from '../classes/tours';
import { TOUR_MEETING_PREFIX } from './meetings';

export const liveclasses = service('none');

/** The link to the platform tours in a language. All tours in a language share one meeting. */
const meetingLink = (c: Ctx) => {
  const index = PLATFORM_TOUR_VALID_LANGUAGES.findIndex((code) => code === c.req.query('language'));
  if (index < 0) throw httpError(400, 'There are no tours in that language');
  return `${urlOf(c, 'meetings')}/j/${TOUR_MEETING_PREFIX}${index}?pwd=tour`;
};

liveclasses.get('/platform-tours/next', (c) =>
  c.json({ ...nextTour(c.get('school').now()), meetingLink: meetingLink(c) }),
);

liveclasses.get('/platform-tours/upcoming', (c) => {
  const link = meetingLink(c);
  const days = [c.req.query('fromDate'), c.req.query('toDate')].map((text) => {
    const [, month, day, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(text ?? '') ?? [];
    if (!year) throw httpError(400, '"fromDate" and "toDate" are written as MMddyyyy');
    return `${year}-${month}-${day}`;
  });
  const tours = toursBetween(days[0], days[1], c.get('school').now());
  return c.json(tours.map((startTime) => ({ startTime, meetingLink: link })));
});

/**
 * A signature that allows the app to join meetings for a while. Here any text works, because no provider
 * checks it.
 */
liveclasses.post('/meeting-signatures', (c) => c.json({ signature: crypto.randomUUID() }));
