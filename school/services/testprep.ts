import { testPracticePage } from '../pages/test-practice-page';
import { httpError, service } from '../service';
import { testPrepTokens } from '../tokens';

/** A fake of the third-party service that prepares students for language tests. */
export const testprep = service('none');

testprep.get('/sso', (c) => {
  const now = c.get('school').now();
  const guest = testPrepTokens.verify(c.req.query('token') ?? '', now);
  const student = c.get('db').students.find(({ contactId }) => contactId === guest?.userID);
  if (!student) throw httpError(401, 'This link has expired');
  return c.html(testPracticePage(student.firstName));
});
