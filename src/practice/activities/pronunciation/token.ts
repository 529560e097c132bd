import { log } from '@talkvane/platform';
import { decodeAuthToken } from '@talkvane/services';

/** Whether the token hasn't expired and belongs to this student. */
export const isTokenValid = (token: string | null, contactId: string | undefined, now: number) => {
  if (!token || !contactId) return false;
  const claims: { exp?: number; userID?: unknown } | null = decodeAuthToken(token);
  if (!claims) log.error('Error decoding the speechace token');
  return !!claims?.exp && now / 1000 < claims.exp && claims.userID === contactId;
};
