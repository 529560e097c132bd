import { Hono } from 'hono';
import { addressOf, httpError, type Env } from '../service';
import { addSignUp } from './accounts-sign-up';
import { searchAds } from './ads';

/**
 * The gateway for people without an account. Requests need an attestation token, which proves that the real
 * app sends them.
 */
export const accounts = new Hono<Env>();

accounts.use(async (c, next) => {
  const proof = c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '';
  // One provider issues these tokens for both environments, so all of them are stored in `prod`.
  if (!c.get('school').world.prod.device.attestations.has(proof)) {
    throw httpError(401, 'Only the app may ask this');
  }
  await next();
});

accounts.get('/v1/apple-search-ads/configuration', (c) =>
  c.json({ ...searchAds.account, host: new URL(addressOf(c, 'ads')).host }),
);

addSignUp(accounts);
