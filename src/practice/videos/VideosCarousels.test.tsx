import { waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';

test('videos about business join the others when the school’s switches arrive late', async () => {
  const school = connectToSchool();
  const path = '/lp2-kravel-webapp/configurations';
  school.plan({ service: 'webapp', path, status: 503, times: Infinity });
  await openApp({ as: 'maria', school });
  const excluded = () =>
    school.arrivals
      .filter(({ query }) => query.courseContentTypes === 'VIDEOS' && !query.includedTopics)
      .map(({ query }) => query.excludedTopics);
  await waitFor(() => expect(excluded().at(-1)).toContain('Business'));
  school.planned.length = 0;
  await waitFor(() => expect(excluded().at(-1)).toBe(''));
});
