import { decodeAuthToken, getPersonIdFromToken, vtSsoCookieStorage } from '@talkvane/services';

const token = (claims: object) =>
  `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;

test('a token tells whose it is, and an unreadable one is never quoted in the log', () => {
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

test('the token cookie is kept for all of the school, and gone after sign-out', async () => {
  // A browser's cookies on learn.school.org: by name and domain, foreign domains refused.
  const jar = new Map<string, string>();
  Object.assign(globalThis, {
    location: { hostname: 'learn.school.org', protocol: 'https:' },
    document: {
      get cookie() {
        return [...jar.values()].join('; ');
      },
      set cookie(text: string) {
        const domain = /Domain=([^;]*)/.exec(text)?.[1] ?? '';
        if (!'learn.school.org'.endsWith(domain)) return;
        if (text.includes('Max-Age=0')) jar.delete(domain);
        else jar.set(domain, text.split(';')[0]);
      },
    },
  });
  for (const domain of ['.school.org', '.elsewhere.org']) {
    await vtSsoCookieStorage.set('a.b=.c', domain);
    expect(await vtSsoCookieStorage.get()).toBe('a.b=.c');
    expect([...jar.keys()]).toEqual([domain === '.school.org' ? domain : '']);
    await vtSsoCookieStorage.remove();
    expect(await vtSsoCookieStorage.get()).toBeNull();
  }
});
