import axios from 'axios';
import { Buffer } from 'buffer';
import * as services from '.';
import { serviceUrl, settings, type Environment } from '@talkvane/platform';
import { connectToSchool } from '../../school/testing';

const school = connectToSchool({ internalNetwork: true });
let token: string | null = null;
services.HttpClientInterceptor({ get: async () => token }, 'prod');
services.HttpClientInterceptor({ get: async () => token }, 'stg');

const signIn = async (username: string) => {
  token = null;
  const tokens = await services.AuthenticationService.authenticateWithUsernameAndPassword(
    'prod',
    username,
    'secret',
  );
  token = tokens.accessToken ?? null;
};

beforeEach(async () => {
  school.reset();
  await signIn('maria');
  school.requests.length = 0;
});

type Call = (environment: Environment) => Promise<unknown>;
const [person, contact] = [1001, 'contact-1001'];
const teacher = 'contact-1900';
const reminder = {
  contactId: contact,
  languageCode: 'es',
  reservationDate: '2030-03-05T14:30:00',
  userEmailDate: '2030-03-05T13:30:00',
};

const BEARER = 'bearer';
const BARE = 'bare';
const NONE = 'none';
const formOf = (header?: string) => {
  if (!header) return NONE;
  return header.startsWith('Bearer ') ? BEARER : BARE;
};

/**
 * All requests of the package. Each entry has the method and path, the form of the token, the call, and the
 * expected result.
 */
const requests: [string, string, Call, unknown][] = [
  [
    'POST progress /v1/certificates/image/url',
    BEARER,
    (e) => services.CertificateService.fetchInfo(e, 1, contact),
    { imageUrl: expect.stringMatching(/^http/), shareableLink: expect.stringContaining('?src=') },
  ],
  [
    'GET leads /ageranges',
    NONE,
    (e) => services.AgeRangeService.getAgeRange(e),
    expect.arrayContaining([expect.objectContaining({ ageRange: '18-24 years', toAge: 24 })]),
  ],
  [
    'PUT profile /v1/persons/specific',
    BEARER,
    (e) => services.BilingualTeacherService.updatePreferredTeacherType(e, person, 'BILINGUAL'),
    {},
  ],
  [
    'PUT profile /v1/persons/specific',
    BEARER,
    (e) => services.BilingualTeacherService.setOnboardingTaken(e, person),
    {},
  ],
  [
    'PUT profile /v1/persons/specific',
    BEARER,
    (e) => services.StudyPlanService.setStudyPlan(e, person, 'moderate'),
    {},
  ],
  [
    'GET courses /v1/levels/metadata',
    BEARER,
    (e) => services.LevelsMetadataService.getLevelsMetadata(e),
    expect.arrayContaining([expect.objectContaining({ name: 'Level 8' })]),
  ],
  [
    'GET progress /v1/student-levels',
    BEARER,
    (e) => services.StudentLevelsService.getStudentLevels(e, contact),
    [
      expect.objectContaining({ levelCompleted: true, numUnitTaken: 10 }),
      expect.objectContaining({ levelCompleted: false, numUnitTaken: 1 }),
      ...Array(6).fill(expect.objectContaining({ levelCompleted: false, numUnitTaken: 0 })),
    ],
  ],
  [
    'GET webapp /lp2-kravel-webapp/v2/progresses',
    BEARER,
    (e) => services.UserProgressService.getUserProgress(e, person),
    { levelId: 'level.2.uuid', levelNumber: 2, unitTaken: 1 },
  ],
  [
    'GET webapp /lp2-kravel-webapp/progress/1001',
    BEARER,
    (e) => services.ProgressService.getProgress(e, person),
    {
      levels: expect.arrayContaining([
        { levelNum: 1, completed: true, completedDate: [2024, 6, 21] },
        { levelNum: 2, completed: false },
      ]),
    },
  ],
  [
    'GET courses /v1/languages/supported',
    BEARER,
    (e) => services.LanguagesService.getSupportedLanguageCodes(e),
    ['en', 'es', 'pt', 'tr'],
  ],
  [
    'GET hr /languages/supported',
    NONE,
    (e) => services.HRLanguagesService.getHRSupportedLanguageCodes(e, 'tr'),
    ['en', 'es', 'pt', 'tr'],
  ],
  [
    'GET courses /v1/lessons',
    BEARER,
    (e) => services.LessonsService.getStudentLessonsByUnit(e, contact, 202),
    ['COMPLETE', 'COMPLETE', 'ACTIVE', 'NOT_STARTED'].map((status, index) =>
      expect.objectContaining({
        status,
        title: expect.stringContaining(` | Part ${index + 1}`),
      }),
    ),
  ],
  [
    'GET location /countries/1',
    BEARER,
    (e) => services.LocationService.getCountryById(e, 1),
    { id: 1, isoCode: 'ar', phoneCode: '54' },
  ],
  [
    'GET location /countries',
    BEARER,
    (e) => services.LocationService.getCountries(e),
    expect.arrayContaining([expect.objectContaining({ isoCode: 'xx' })]),
  ],
  [
    'GET tools /v1/tools/translate/hello%20friend%2F/',
    BEARER,
    (e) => services.TranslatorService.getTranslation(e, 'hello\r\n\nfriend/', 'en', 'es'),
    {
      translation: 'Hola amigo/',
      sourceLang: 'en',
      targetLang: 'es',
      originalText: 'hello\r\n\nfriend/',
    },
  ],
  [
    'GET webapp /lp2-kravel-webapp/configurations',
    BEARER,
    (e) => services.KravelConfigService.getKravelConfig(e),
    expect.objectContaining({ coachMobileUIEnabled: true }),
  ],
  [
    'GET courses /v1/referral-metadata',
    BEARER,
    (e) => services.ReferralMetadataService.getReferralMetadata(e, 'mx'),
    { amount: 500, currency: 'MXN' },
  ],
  [
    'GET webapp /lp2-kravel-webapp/profile/person/1001',
    BEARER,
    (e) => services.PersonProfileService.getProfileById(e, person),
    expect.objectContaining({ levelNum: 2, addresses: [{ countryCode: 'mx' }] }),
  ],
  [
    'GET profile /v1/profile/person/lite/1001',
    BEARER,
    (e) => services.PersonProfileService.getLiteProfileById(e, person),
    expect.not.objectContaining({ passwordHash: expect.anything() }),
  ],
  [
    'GET webapp /lp2-kravel-webapp/images/image/1001/50/50',
    BEARER,
    (e) => services.PersonProfileService.getLiteProfileWithAvatar(e, person),
    expect.objectContaining({
      firstName: 'Maria',
      avatar: expect.stringMatching(/^data:image\/jpeg;base64,\/9j\//),
    }),
  ],
  [
    'GET webapp /lp2-kravel-webapp/images/image/1001/80/80',
    BEARER,
    (e) => services.ProfileImageService.fetchImage(e, 80, person),
    expect.stringMatching(/^\/9j\//),
  ],
  [
    'GET courses /v1/liveclassfeedbacks',
    BEARER,
    (e) => services.LiveClassFeedbackService.getLiveClassFeedbacks(e, contact),
    [
      expect.objectContaining({ uuid: 'feedback-2', teacherName: 'Tessa Moore' }),
      expect.objectContaining({ uuid: 'feedback-1' }),
    ],
  ],
  [
    'GET courses /v1/liveclassfeedbacks/uuid/feedback-1',
    BEARER,
    (e) => services.LiveClassFeedbackService.getLiveClassFeedbackByUUID(e, 'feedback-1'),
    expect.objectContaining({ lessonName: 'Break the ice' }),
  ],
  [
    'GET courses /v1/liveclasslessons',
    BEARER,
    (e) => services.LiveClassLessonService.getLiveClassLessons(e, contact),
    expect.arrayContaining([expect.objectContaining({ displayName: 'Break the ice' })]),
  ],
  [
    'GET courses /v1/liveclassrubrics',
    BEARER,
    (e) => services.LiveClassRubricsService.getLiveClassRubrics(e, 201),
    expect.arrayContaining([expect.objectContaining({ category: 'Fluency' })]),
  ],
  [
    'GET liveclasses /platform-tours/next',
    NONE,
    (e) => services.PlatformTourService.getNextPlatformTour(e, 'en'),
    expect.objectContaining({ setUpTimeInSeconds: expect.any(Number) }),
  ],
  [
    'POST profile /v1/platform-tour-reservation',
    BEARER,
    (e) => services.PlatformTourService.savePlatformTourReminder(e, reminder),
    {},
  ],
  [
    'GET courses /v1/lesson-track-categories',
    BEARER,
    (e) => services.PrivateClassTrackService.getPrivateClassTrackCategories(e),
    expect.arrayContaining([
      {
        uuid: 'everyday-english',
        titleKey: 'pc_revamp.everyday-english.name',
        descriptionKey: 'pc_revamp.everyday-english.description',
      },
    ]),
  ],
  [
    'GET courses /v1/liveclasslessons',
    BEARER,
    (e) =>
      services.PrivateClassLessonsService.getPrivateClassLessons(
        e,
        contact,
        'travel-talk',
        false,
        true,
      ),
    expect.arrayContaining([expect.objectContaining({ uuid: 'pc_free_form_lesson' })]),
  ],
  [
    'POST webapp /lp2-kravel-webapp/login/pwreset',
    BEARER,
    (e) => services.AuthenticationService.resetUserPassword(e, 'maria'),
    expect.anything(),
  ],
  [
    'POST webapp /lp2-kravel-webapp/login/username',
    BEARER,
    (e) => services.AuthenticationService.recoverUsername(e, 'maria@students.example'),
    expect.anything(),
  ],
  [
    'POST internal-sso /sso-tokens',
    NONE,
    (e) =>
      services.AuthenticationService.internalAuthenticateWithUsernameAndPassword(
        e,
        'maria',
        'secret',
      ),
    expect.objectContaining({ accessToken: expect.any(String) }),
  ],
  [
    'GET internal-profile /internal/profile/person/1001',
    NONE,
    (e) => services.InternalPersonProfileService.getProfileById(e, person),
    expect.objectContaining({ levelNum: 2 }),
  ],
  [
    'GET internal-profile /internal/persons/emails',
    NONE,
    (e) => services.InternalPersonProfileService.getProfileByEmail(e, 'maria@students.example'),
    expect.objectContaining({ id: person }),
  ],
  [
    'PUT internal-profile /internal/persons/levels',
    NONE,
    (e) => services.InternalStudentLevelsService.changeStudentLevel(e, person, contact, 3),
    {},
  ],
  [
    'POST internal-hr /aws-proxy/users',
    NONE,
    (e) => services.HRPortalSignUpService.signUp(e, 'new@northwind.example', 'northwind'),
    expect.anything(),
  ],
];

/** Requests that only the school's staff may send. */
const staffRequests: typeof requests = [
  [
    'GET profile /v1/profile/person-teacher/lite/1001',
    BEARER,
    (e) => services.PersonProfileService.getLiteProfileTeacherById(e, person),
    expect.objectContaining({ countryCode: 'mx' }),
  ],
  [
    'GET courses /v1/liveclassfeedbacks/pending',
    BEARER,
    (e) => services.LiveClassFeedbackService.getLiveClassPendingFeedbackByFacultyId(e, teacher),
    [expect.objectContaining({ studentId: person, classroomId: 70003 })],
  ],
  [
    'GET courses /v1/liveclassfeedbacks/pending',
    BEARER,
    (e) => services.TeacherService.getFeedbacksByTeacherId(e, teacher),
    [expect.objectContaining({ studentId: person })],
  ],
  [
    'POST courses /v1/liveclassfeedbacks',
    BEARER,
    (e) =>
      services.FeedbacksService.submitFeedback(e, { uuid: 'feedback-3', teacherFeedback: 'Bravo' }),
    expect.objectContaining({ teacherFeedback: 'Bravo' }),
  ],
  [
    'GET webapp /lp2-kravel-webapp/course/liveclasses/next/1900',
    BEARER,
    (e) => services.LiveClassService.getNextLiveClasses(e, 1900),
    expect.arrayContaining([expect.objectContaining({ studentName: 'Maria' })]),
  ],
  [
    'GET hr /reports/all/northwind/TALKVANE/LICENSES/CSV',
    BARE,
    async (e) => {
      const report = await services.HRPortalReportsService.getReport(
        e,
        token!,
        'northwind',
        'TALKVANE',
        'LICENSES',
        'CSV',
        { briLanguageCode: 'es' },
        'en',
      );
      expect(school.requests.at(-1)?.query).toEqual({ briLanguageCode: 'en' });
      return { ...report, data: Buffer.from(report.data).toString() };
    },
    {
      data: expect.stringContaining('Omar Haddad'),
      contentDispositionHeader: 'attachment; filename="LICENSES.csv"',
      contentTypeHeader: 'text/csv',
    },
  ],
];

const expectResponse = async ([endpoint, form, call, expected]: (typeof requests)[number]) => {
  for (const environment of ['prod', 'stg'] as const) {
    expect(await call(environment)).toEqual(expected);
    const arrival = school.requests.at(-1)!;
    expect(`${arrival.method} ${arrival.service} ${arrival.path}`).toBe(endpoint);
    expect(arrival.environment).toBe(environment);
    expect(formOf(arrival.authorization)).toBe(form);
  }
};

test.each(requests)('%s succeeds with token: %s', async (...request) => expectResponse(request));

test.each(staffRequests)('%s succeeds for staff only, with token: %s', async (...request) => {
  if (request[1] === BEARER) {
    await expect(request[2]('prod')).rejects.toMatchObject({ response: { status: 403 } });
  }
  await signIn('tessa');
  await expectResponse(request);
});

/** Lists with incomplete records, and the expected result. */
const incompleteLists: [string, string, Call, object, unknown][] = [
  [
    'courses',
    '/v1/levels/metadata',
    (e) => services.LevelsMetadataService.getLevelsMetadata(e),
    [
      null,
      { name: 'Level 1' },
      { id: 'b' },
      { id: 'c', units: [null, { id: 1 }, { name: 'Unit 2' }] },
    ],
    [
      { id: 'b', units: [] },
      { id: 'c', units: [{ id: 1 }] },
    ],
  ],
  [
    'progress',
    '/v1/student-levels',
    (e) => services.StudentLevelsService.getStudentLevels(e, contact),
    [{ numUnitTaken: 1 }, { level: { id: 'a' } }],
    [{ level: { id: 'a' } }],
  ],
  [
    'courses',
    '/v1/liveclasslesson-tracks',
    (e) =>
      services.PrivateClassTrackService.getPrivateClassTrackByCategory(e, contact, { uuid: 'c' }),
    [{ active: true }, { uuid: 'a', active: true }],
    { uuid: 'c', tracks: [expect.objectContaining({ uuid: 'a', levelLabelKey: '' })] },
  ],
  [
    'courses',
    '/v1/lesson-track-categories',
    (e) => services.PrivateClassTrackService.getPrivateClassTrackCategories(e),
    [{}, { uuid: 'a' }],
    [expect.objectContaining({ uuid: 'a' })],
  ],
  [
    'courses',
    '/v1/liveclasslessons',
    (e) => services.PrivateClassLessonsService.getPrivateClassLessons(e, contact, 'track'),
    [{ displayName: 'a' }, { id: 1 }, { id: 2, displayName: 'b' }],
    [{ id: 2, displayName: 'b' }],
  ],
  [
    'courses',
    '/v1/lessons',
    (e) => services.LessonsService.getStudentLessonsByUnit(e, contact, 202),
    [null, { type: 'Lesson' }, { id: 1, type: 'Lesson' }],
    [{ id: 1, type: 'Lesson' }],
  ],
  [
    'leads',
    '/ageranges',
    (e) => services.AgeRangeService.getAgeRange(e),
    [{ ageRangeId: 1 }, { ageRangeId: 2, ageRange: '18-24 years' }],
    [{ ageRangeId: 2, ageRange: '18-24 years' }],
  ],
  [
    'location',
    '/countries',
    (e) => services.LocationService.getCountries(e),
    [{ phoneCode: '52' }, { isoCode: 'mx' }],
    [{ isoCode: 'mx' }],
  ],
  [
    'liveclasses',
    '/platform-tours/upcoming',
    (e) =>
      services.PlatformTourService.getUpcomingPlatformToursWithoutDuplicates(
        e,
        new Date(),
        new Date(),
        'es',
      ),
    [{ meetingLink: 'a' }, { startTime: [2030, 3, 5, 9, 0] }],
    [{ startTime: [2030, 3, 5, 9, 0] }],
  ],
];

test.each(incompleteLists)(
  '%s %s: an incomplete record does not affect the others, and is reported once',
  async (service, path, call, body, expected) => {
    const report = jest.spyOn(console, 'error').mockImplementation();
    school.plan({ service, path, status: 200, body, times: 2 });
    expect(await call('prod')).toEqual(expected);
    expect(report).toHaveBeenCalled();
    report.mockClear();
    expect(await call('prod')).toEqual(expected);
    expect(report).not.toHaveBeenCalled();
    report.mockRestore();
  },
);

const nothing = undefined as never;
test.each<[string, Call]>([
  [
    'TeacherType is required',
    (e) => services.BilingualTeacherService.updatePreferredTeacherType(e, person, nothing),
  ],
  [
    'No accessToken provided',
    (e) => services.HRPortalReportsService.getReport(e, '', '', '', nothing, nothing),
  ],
  [
    'No purchaser id provided',
    (e) => services.HRPortalReportsService.getReport(e, 't', '', '', nothing, nothing),
  ],
  [
    'No organization provided',
    (e) => services.HRPortalReportsService.getReport(e, 't', 'p', '', nothing, nothing),
  ],
  [
    'No report type provided',
    (e) => services.HRPortalReportsService.getReport(e, 't', 'p', 'o', nothing, nothing),
  ],
  [
    'No file type provided',
    (e) => services.HRPortalReportsService.getReport(e, 't', 'p', 'o', 'PERIOD', nothing),
  ],
  ['No purchaser id provided', (e) => services.HRPortalSignUpService.signUp(e, 'a@b.example', '')],
  ['Invalid id', (e) => services.InternalPersonProfileService.getProfileById(e, 0)],
  ['Invalid email', (e) => services.InternalPersonProfileService.getProfileByEmail(e, '')],
  [
    'Invalid personId or levelNum',
    (e) => services.InternalStudentLevelsService.changeStudentLevel(e, 1, 'c', 0),
  ],
  ['Invalid id', (e) => services.ProgressService.getProgress(e, 0)],
  ['Invalid id', (e) => services.LocationService.getCountryById(e, 0)],
  ['Invalid countryCode', (e) => services.ReferralMetadataService.getReferralMetadata(e, '')],
  [
    'environment, text sourceLang || !targetLang is missing',
    (e) => services.TranslatorService.getTranslation(e, 'hi', 'en', ''),
  ],
  ['Invalid id', (e) => services.PersonProfileService.getProfileById(e, 0)],
  ['Invalid id', (e) => services.PersonProfileService.getLiteProfileById(e, 0)],
  ['Invalid id', (e) => services.PersonProfileService.getLiteProfileTeacherById(e, 0)],
  ['Invalid id', (e) => services.PersonProfileService.getProfileAvatar(e, 0)],
  ['Invalid id', (e) => services.PersonProfileService.getLiteProfileWithAvatar(e, 0)],
  ['LFA getLFAToken is required', () => services.LFATokenService.fetchLFAToken()],
  ['LFA auth Token is required', () => services.LFATokenService.fetchLFAToken(async () => '')],
  ['Invalid id', (e) => services.LiveClassFeedbackService.getLiveClassFeedbacks(e, '')],
  [
    'Invalid feedback uuid',
    (e) => services.LiveClassFeedbackService.getLiveClassFeedbackByUUID(e, ''),
  ],
  [
    'Invalid feedback id',
    (e) => services.LiveClassFeedbackService.getLiveClassPendingFeedbackByFacultyId(e, ''),
  ],
  ['Invalid lesson id', (e) => services.LiveClassRubricsService.getLiveClassRubrics(e, 0)],
  ['Missing teacherId', (e) => services.LiveClassService.getNextLiveClasses(e, 0)],
  ['Invalid id', (e) => services.TeacherService.getFeedbacksByTeacherId(e, '')],
  [
    'Request contactID:c, language: es, timeZone: ',
    (e) => services.PlatformTourService.getReservationByContactIdAndLanguage(e, '', 'es', 'c'),
  ],
  [
    'Request env:',
    (e) => services.PlatformTourService.getUpcomingPlatformTours(e, new Date(), nothing, 'es'),
  ],
  [
    'Missing lessonTrackUuid',
    (e) => services.PrivateClassLessonsService.getPrivateClassLessons(e, contact, ''),
  ],
])('missing data fails with "%s" before any request is sent', async (message, call) => {
  const result = call('prod');
  await expect(result).rejects.toThrow(message);
  expect(school.requests).toEqual([]);
});

test('without an id or a level, the methods for certificates and profile images throw instead of rejecting', () => {
  const { CertificateService, ProfileImageService } = services;
  expect(() => CertificateService.fetchInfo('prod', 0, '')).toThrow('Missing contactId');
  expect(() => CertificateService.getCertificateDownloadUrl('prod', 0, 'C1')).toThrow(
    'Missing level',
  );
  expect(() => ProfileImageService.fetchImage('prod', 50, 0)).toThrow('Missing personId');
});

test("levels and units show the student's position in the course", async () => {
  const [first, second, third] = await services.UserLevelsService.getUserLevels(
    'prod',
    person,
    contact,
  );
  expect(school.requests.map(({ path }) => path)).toEqual([
    '/lp2-kravel-webapp/v2/progresses',
    '/v1/levels/metadata',
    '/v1/student-levels',
  ]);
  expect([first, second, third].map(({ state }) => state)).toEqual(['done', 'current', 'blocked']);
  expect(second.units.slice(0, 3).map(({ state }) => state)).toEqual([
    'done',
    'current',
    'blocked',
  ]);
});

test('a selected series of private lessons is returned with its texts and an image that loads', async () => {
  const { PrivateClassTrackService } = services;
  await PrivateClassTrackService.setSelectPrivateClassTrack('prod', contact, 'travel-talk');
  const track = await PrivateClassTrackService.getSelectedPrivateClassTrack('prod', contact);
  expect(track).toMatchObject({
    titleKey: 'pc_revamp.travel-talk.name',
    descriptionKey: 'pc_revamp.travel-talk.description',
    levelLabelKey: 'pc_revamp.level.3.uuid.label',
  });
  expect((await axios.get(track!.image)).headers['content-type']).toBe('image/jpeg');

  const business = { uuid: 'business-english', ours: true };
  const category = await PrivateClassTrackService.getPrivateClassTrackByCategory(
    'prod',
    contact,
    business,
  );
  expect(category.ours).toBe(true);
  expect(category.tracks.map(({ uuid }) => uuid)).not.toContain('business-letters');
});

test('an empty response means that no series of private lessons has been selected yet', async () => {
  const { getSelectedPrivateClassTrack } = services.PrivateClassTrackService;
  school.plan({
    service: 'courses',
    path: '/v1/liveclasslesson-tracks/select',
    status: 200,
    body: null,
  });
  expect(await getSelectedPrivateClassTrack('prod', contact)).toBeNull();
});

test('a booked tour is returned with the start that was booked', async () => {
  const { PlatformTourService } = services;
  const booked = () =>
    PlatformTourService.getReservationByContactIdAndLanguage(
      'prod',
      'America/New_York',
      'es',
      contact,
    );
  await expect(booked()).rejects.toMatchObject({ response: { status: 404 } });
  await PlatformTourService.savePlatformTourReminder('prod', reminder);
  expect(await booked()).toEqual(new Date('2030-03-05T19:30:00Z'));
});

test('duplicate tours are removed', async () => {
  const tour = (meetingLink: string, hour: number) => ({
    meetingLink,
    startTime: [2030, 3, 5, hour, 0],
  });
  const [a, later, other] = [tour('a', 9), tour('a', 10), tour('b', 9)];
  school.plan({
    service: 'liveclasses',
    path: '/platform-tours/upcoming',
    status: 200,
    body: [a, a, later, a, other],
  });
  const tours = await services.PlatformTourService.getUpcomingPlatformToursWithoutDuplicates(
    'prod',
    new Date(2030, 11, 7, 23),
    new Date(2030, 11, 8, 23),
    'tr',
  );
  expect(tours).toEqual([a, later, other]);
  expect(school.requests[0].query).toEqual({
    language: 'tr',
    fromDate: '12072030',
    toDate: '12082030',
  });
});

test('the shared link opens the certificate, and the download is a PDF', async () => {
  const { CertificateService } = services;
  const { imageUrl, shareableLink } = await CertificateService.fetchInfo('prod', 1, contact);
  expect((await axios.get(shareableLink)).data).toContain(`src="${imageUrl}"`);
  expect((await axios.get(imageUrl)).headers['content-type']).toBe('image/jpeg');
  const download = await CertificateService.getCertificateDownloadUrl('prod', 1, contact);
  expect((await axios.get(download)).data).toMatch(/^%PDF-/);

  const script = Buffer.from('javascript:alert(1)').toString('base64');
  await expect(axios.get(shareableLink.replace(/src=.*/, `src=${script}`))).rejects.toMatchObject({
    response: { status: 400 },
  });
});

test('a certificate has a short link, or the long one if shortening fails', async () => {
  const shorten = { service: 'device', path: '/v1/shortLinks', status: 200 };
  jest.replaceProperty(settings, 'shortLinksUrl', serviceUrl('prod', 'device'));
  jest.replaceProperty(settings, 'shortLinksKey', 'key');
  const link = async () =>
    (await services.CertificateService.fetchInfo('prod', 1, contact)).shareableLink;
  school.plan({ ...shorten, body: { shortLink: 'https://short.example/1' } });
  expect(await link()).toBe('https://short.example/1');
  school.plan({ ...shorten, body: {} });
  expect(await link()).toContain('/certificate.html?src=');
  school.plan({ ...shorten, status: 500 });
  expect(await link()).toContain('/certificate.html?src=');
  jest.restoreAllMocks();
});

test('a certificate without an image has no link to share', async () => {
  school.plan({ service: 'progress', path: '/v1/certificates/image/url', status: 200, body: '' });
  await expect(services.CertificateService.fetchInfo('prod', 1, contact)).rejects.toThrow(
    'There is no certificate',
  );
});

test('the school refuses requests for other students, with invalid tokens or for unknown paths', async () => {
  const refused = (status: number) => ({ response: { status } });
  const { PersonProfileService, StudentLevelsService } = services;
  await expect(PersonProfileService.getProfileById('prod', 1002)).rejects.toMatchObject(
    refused(403),
  );
  await expect(StudentLevelsService.getStudentLevels('prod', 'contact-1002')).rejects.toMatchObject(
    refused(403),
  );
  const host = services.hostsConfig.prod.courseServiceHost;
  await expect(axios.get(`${host}/v1/nowhere`)).rejects.toMatchObject({
    response: { status: 404, data: { message: 'courses has no GET /v1/nowhere' } },
  });
  token = `${token}x`;
  await expect(PersonProfileService.getProfileById('prod', person)).rejects.toMatchObject(
    refused(401),
  );
});
