import { Hono } from 'hono';
import { addressOf, refusal, type Env } from '../service';
import { addSignUp } from './accounts-sign-up';
import { searchAds } from './ads';

/** The gateway for those without an account. It wants a proof that a genuine app asks. */
export const accounts = new Hono<Env>();

accounts.use(async (c, next) => {
  const proof = c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '';
  // Devices get their proofs from one provider, whatever the environment.
  if (!c.get('school').world.prod.device.attestations.has(proof)) {
    throw refusal(401, 'Only the app may ask this');
  }
  await next();
});

accounts.get('/v1/apple-search-ads/configuration', (c) =>
  c.json({ ...searchAds.account, host: new URL(addressOf(c, 'ads')).host }),
);

addSignUp(accounts);
