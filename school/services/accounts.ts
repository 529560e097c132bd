import { Hono } from 'hono';
import { httpError, urlOf, type Env } from '../service';
import { addSignUp } from './accounts-sign-up';
import { searchAds } from './ads';

/**
 * The gateway for people without an account. Requests need an attestation token, which proves that the real
 * app sends them.
 */
export const accounts = new Hono<Env>();

accounts.use(async (c, next) => {
  const attestationToken = c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '';
  // Always looks in `prod`, because production and staging share the service that issues the tokens. It stores
  // them there.
  if (!c.get('school').db.prod.device.attestations.has(attestationToken)) {
    throw httpError(401, 'Only the app may ask this');
  }
  await next();
});

accounts.get('/v1/apple-search-ads/configuration', (c) =>
  c.json({ ...searchAds.account, host: new URL(urlOf(c, 'ads')).host }),
);

addSignUp(accounts);
