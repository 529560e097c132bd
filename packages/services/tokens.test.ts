import { decodeAuthToken, getPersonIdFromToken, vtSsoCookieStorage } from '@talkvane/services';

const token = (claims: object) =>
  `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;

test("a token contains the person's id, and an invalid token is never logged", () => {
  const printed = jest.spyOn(console, 'error').mockImplementation();
  expect(decodeAuthToken(token({ PERSON_ID: 7, name: 'Müşerref' }))?.['name' as never]).toBe(
    'Müşerref',
  );
  expect(getPersonIdFromToken(token({ PERSON_ID: 7, exp: 1 }))).toBe(7);
  expect(getPersonIdFromToken(token({}))).toBeUndefined();
  expect(getPersonIdFromToken('')).toBeNull();
  expect(printed).not.toHaveBeenCalled();
  expect(getPersonIdFromToken('secret')).toBeNull();
  expect(printed.mock.calls).toEqual([['An access token could not be read']]);
});

test.each([
  ['learn.school.localhost', '.school.localhost', '.school.localhost'],
  ['learn.stg.school.localhost', '.stg.school.localhost', '.stg.school.localhost'],
  ['learn.school.localhost', '.elsewhere.org', ''],
])(
  'signing out of %s removes only its own token cookie',
  async (hostname, domain, cookieDomain) => {
    // Simulates a browser's cookies by domain. Foreign domains are refused.
    const jar = new Map<string, string>();
    Object.assign(globalThis, {
      location: { hostname, protocol: 'https:' },
      document: {
        get cookie() {
          return [...jar.values()].join('; ');
        },
        set cookie(text: string) {
          const domainOfCookie = /Domain=([^;]*)/.exec(text)?.[1] ?? '';
          if (!`.${hostname}`.endsWith(domainOfCookie)) return;
          if (text.includes('Max-Age=0')) jar.delete(domainOfCookie);
          else jar.set(domainOfCookie, text.split(';')[0]);
        },
      },
    });
    const isStaging = hostname.includes('.stg.');
    if (isStaging) jar.set('.school.localhost', "VTSSOTOK=production's");
    await vtSsoCookieStorage.set('a.b=.c', domain);
    expect(jar.get(cookieDomain)).toBe('VTSSOTOK=a.b%3D.c');
    await vtSsoCookieStorage.remove();
    expect([...jar.keys()]).toEqual(isStaging ? ['.school.localhost'] : []);
  },
);
