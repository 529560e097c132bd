import { parseLiveClassUserAndURL, readMeeting } from './classroom';

const host = 'classes.example:4700';
const parse = (classroomUrl: string) => parseLiveClassUserAndURL({ classroomUrl }, host);

test.each([
  ['Maria%2520Lopez', 'Maria Lopez'],
  ['Maria%20Lopez', 'Maria Lopez'],
  ['100%25%20Ana', '100% Ana'],
])('the encoded name %s is read as "%s"', (encodedName, userName) => {
  const meetingUrl = `https://${host}/j/123?uname=${encodedName}&pwd=x`;
  expect(parse(meetingUrl)).toEqual({ userName, meetingUrl });
});

test.each([
  ['', 'No classroom URL'],
  [`https://other.example/j/1?pwd=hush`, /token from https:\/\/other.example\/j\/1$/],
  ['https://other.example/j/1?uname=Ana', 'The url is not a zoom url'],
  [`https://${host}/1?uname=Ana`, 'The zoom url is not valid'],
])('the classroom URL "%s" is rejected', (url, message) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => parse(url)).toThrow(message);
});

test('a meeting URL without a password results in an empty one', () => {
  expect(readMeeting(`https://${host}/j/123?uname=Ana`)).toEqual({
    meetingNumber: 123,
    password: '',
  });
});
