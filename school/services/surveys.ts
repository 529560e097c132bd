import { refusal, service } from '../service';

/** Passes answers on to the survey service, with the key that no app may hold. */
export const surveys = service('none');

surveys.post('/v3/collectors/:collector/responses', async (c) => {
  const { pages, custom_variables } = await c.req.json();
  const questions = pages?.[0]?.questions;
  if (!Array.isArray(questions) || !questions.length || !custom_variables) {
    throw refusal(400, 'A response needs "pages" with answers, and "custom_variables"');
  }
  c.get('world').appOpinions.push({ pages, custom_variables });
  return c.json({ id: `${c.get('world').appOpinions.length}` }, 201);
});
