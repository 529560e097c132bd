import { waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';

test('industry practice is for the student’s level, even if the level arrives late', async () => {
  const school = connectToSchool();
  school.db.prod.industries.set(1001, ['Tourism']);
  school.plan({ service: 'progress', path: '/v1/progresses', delayMs: 500 });
  await openApp({ as: 'maria', school });
  await waitFor(
    () => {
      const lists = school.requests.filter(({ query }) => query.includedTags === 'Tourism');
      expect(lists.at(-1)?.query.levelNum).toBe('2');
    },
    { timeout: 5000 },
  );
});
