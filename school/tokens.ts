import { createHmac, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export type Claims = { PERSON_ID: number; CONTACT_ID: string; iat: number; exp: number };

const encodePart = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const isEqual = (...texts: [string, string]) => {
  const [a, b] = texts.map((text) => Buffer.from(text));
  return a.length === b.length && timingSafeEqual(a, b);
};

/** Creates and verifies one kind of token. Each kind has its own key, so that other tokens are rejected. */
const createTokenSigner = <T extends { exp: number }>() => {
  const key = randomBytes(32);
  const sign = (text: string) => createHmac('sha256', key).update(text).digest('base64url');
  return {
    make: (claims: T) => {
      const text = `${encodePart({ alg: 'HS256', typ: 'JWT' })}.${encodePart(claims)}`;
      return `${text}.${sign(text)}`;
    },
    verify: (token: string, now: number) => {
      const [header, body, signature] = token.split('.');
      if (!signature || !isEqual(signature, sign(`${header}.${body}`))) return undefined;
      const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as T;
      return claims.exp * 1000 > now ? claims : undefined;
    },
  };
};

/** The claims of tokens for speech scoring, the test preparation and certificates. */
type GuestClaims = { userID: string; exp: number };
export const speechTokens = createTokenSigner<GuestClaims>();
export const testPrepTokens = createTokenSigner<GuestClaims>();
export const certificateTokens = createTokenSigner<GuestClaims>();

const accessTokens = createTokenSigner<Claims>();
export const verifyToken = accessTokens.verify;

const DAYS = 24 * 60 * 60;

export const makeToken = (personId: number, contactId: string, now: number, days = 30) => {
  const iat = Math.floor(now / 1000);
  return accessTokens.make({
    PERSON_ID: personId,
    CONTACT_ID: contactId,
    iat,
    exp: iat + days * DAYS,
  });
};

const salt = randomBytes(16);
export const hashPassword = (password: string) => scryptSync(password, salt, 32).toString('hex');
export const isPassword = (password: string, hash: string) => isEqual(hashPassword(password), hash);
