import { Hono } from 'hono';
import { httpError, type Env } from '../service';

/** The school's account at the ad platform, and its campaigns. */
export const searchAds = {
  account: {
    clientId: 'SEARCHADS.talkvane',
    clientSecret: crypto.randomUUID(),
    scope: 'searchadsorg',
    orgId: 4711,
  },
  campaigns: [
    { id: 9001, name: 'MX-AppleSearch-Brand-Exact-english course' },
    { id: 9002, name: 'Spring' },
  ],
};

const accessToken = crypto.randomUUID();

/** A fake of the ad platform. */
export const ads = new Hono<Env>();

ads.post('/auth/oauth2/token', async (c) => {
  const { clientId, clientSecret } = searchAds.account;
  const { client_id, client_secret } = await c.req.parseBody();
  if (client_id !== clientId || client_secret !== clientSecret) {
    throw httpError(401, 'Unknown client');
  }
  return c.json({ access_token: accessToken, token_type: 'Bearer', expires_in: 3600 });
});

ads.get('/api/v4/campaigns', (c) => {
  const isMember =
    c.req.header('Authorization') === `Bearer ${accessToken}` &&
    c.req.header('X-AP-Context') === `orgId=${searchAds.account.orgId}`;
  if (!isMember) throw httpError(403, 'Not of this organisation');
  return c.json({ data: searchAds.campaigns });
});
