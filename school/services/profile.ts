import { service, studentOf } from '../service';
import type { Student } from '../world';

export const profile = service('bearer');

/** The profile without what only the school may know. */
const liteProfile = ({
  username,
  passwordHash,
  lessons,
  certificates,
  picture,
  role,
  refusal,
  ...known
}: Student) => ({ ...known, levelId: `level.${known.levelNum}.uuid` });

profile.get('/v1/profile/person/lite/:id', (c) =>
  c.json(liteProfile(studentOf(c, c.req.param('id')))),
);
