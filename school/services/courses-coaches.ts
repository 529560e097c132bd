import type { Hono } from 'hono';
import { httpError, studentOf, urlOf, type Env } from '../service';

/** Adds the course service's routes for coaches, whom companies pay for their employees. */
export const addCoaches = (courses: Hono<Env>) => {
  courses.post('/v1/coaches/:contactId', (c) => {
    const { id, coach, coachTeamName, companyUuid } = studentOf(c, c.req.param('contactId'));
    if (!coach) throw httpError(404, 'This student has no coach');
    const { guests } = c.get('db').coaching;
    const guest = [...guests].find(([, personId]) => personId === id)?.[0] ?? crypto.randomUUID();
    guests.set(guest, id);
    return c.json({
      name: coachTeamName,
      calendlyUrl: `${urlOf(c, 'learn')}/coaches/${companyUuid}?guest=${guest}`,
    });
  });
};
