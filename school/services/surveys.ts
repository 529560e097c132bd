import { httpError, service } from '../service';

/** Relays answers to the survey service, because the app must not contain the service's key. */
export const surveys = service('none');

surveys.post('/v3/collectors/:collector/responses', async (c) => {
  const { pages, custom_variables } = await c.req.json();
  const questions = pages?.[0]?.questions;
  if (!Array.isArray(questions) || !questions.length || !custom_variables) {
    throw httpError(400, 'A response needs "pages" with answers, and "custom_variables"');
  }
  c.get('db').surveyResponses.push({ pages, custom_variables });
  return c.json({ id: `${c.get('db').surveyResponses.length}` }, 201);
});
