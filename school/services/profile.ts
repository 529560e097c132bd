import { refusal, service, studentOf } from '../service';
import type { Student } from '../world';

export const profile = service('bearer');

/** The profile without what only the school may know. */
const liteProfile = ({
  username,
  passwordHash,
  lessons,
  certificates,
  picture,
  betaFeatures,
  role,
  refusal,
  ...known
}: Student) => ({ ...known, levelId: `level.${known.levelNum}.uuid` });

profile.get('/v1/profile/person/lite/:id', (c) =>
  c.json(liteProfile(studentOf(c, c.req.param('id')))),
);

profile.post('/v1/images/upload', async (c) => {
  const { personId, base64 } = await c.req.json();
  if (!base64) throw refusal(400, 'There is no picture');
  studentOf(c, personId).picture = { base64 };
  return c.json({});
});
