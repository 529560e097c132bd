/**
 * Returns the token that proves that the app is genuine. Requests for free access need this token. Throws if
 * there is none.
 */
export class LFATokenService {
  static async fetchLFAToken(getLFAToken?: () => Promise<string | null | undefined>) {
    if (!getLFAToken) throw new Error('LFA getLFAToken is required');
    const token = await getLFAToken();
    if (!token) throw new Error('LFA auth Token is required');
    return token;
  }
}
