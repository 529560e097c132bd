import axios, { AxiosError } from 'axios';
import { reportError, setErrorReporter } from '.';

test('a report names the failed request, but nothing that was sent or parsed', async () => {
  const reports: unknown[] = [];
  const printed = jest.spyOn(console, 'error').mockImplementation();
  setErrorReporter((error, details) =>
    reports.push([`${error}`, error instanceof Error && error.stack, details]),
  );
  axios.defaults.adapter = async (config) => {
    throw new AxiosError('Request failed with status code 500', 'X', config, null, {
      status: 500,
      data: 'secret',
      headers: {},
      statusText: '',
      config,
    });
  };
  await axios
    .post(
      'http://sso.school.localhost/sso-tokens?key=secret',
      { password: 'secret' },
      { headers: { Authorization: 'Bearer secret' } },
    )
    .catch((error) => reportError(error, { where: 'sign-in' }));
  await axios.get('http://tools.example/v1/tools/translate/secret/').catch(reportError);
  try {
    JSON.parse('secret');
  } catch (error) {
    reportError(error);
  }

  expect(reports[0]).toEqual([
    'AxiosError: Request failed with status code 500',
    expect.any(String),
    {
      where: 'sign-in',
      method: 'POST',
      address: 'http://sso.school.localhost/sso-tokens',
      status: 500,
    },
  ]);
  expect(reports).toHaveLength(3);
  expect(JSON.stringify([reports, printed.mock.calls])).not.toContain('secret');
});
