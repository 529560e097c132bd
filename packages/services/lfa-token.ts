/** Gets the token that proves that the app is genuine, for free-access requests. Throws if there is none. */
export class LFATokenService {
  static async fetchLFAToken(getLFAToken?: () => Promise<string | null | undefined>) {
    if (!getLFAToken) throw new Error('LFA getLFAToken is required');
    const token = await getLFAToken();
    if (!token) throw new Error('LFA auth Token is required');
    return token;
  }
}
